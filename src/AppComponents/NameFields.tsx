import { useDispatch } from 'react-redux';
import { CInput } from '#/components/CInput';
import { addError } from '#/containers/App/model/actions';
import { onlyLetters } from '#/containers/BookingPage/model/rules/messages';
import { bookingPageTexts } from '#/containers/BookingPage/model/texts';
import { notInNames } from '#/utils/typedCharacters';

const MAX_NAME_LENGTH = 32;

const fields = [
  { field: 'first', label: bookingPageTexts.editPassenger.firstName },
  { field: 'last', label: bookingPageTexts.editPassenger.lastName },
] as const;

type Names = { readonly first: string; readonly last: string };

type Props = {
  names: Names;
  messages: Partial<Names>;
  enter: (entry: Partial<Names>) => void;
  editable?: boolean;
  testID: string;
};

/** First and last name, in capitals as tickets print them. */
export function NameFields({ names, messages, enter, editable, testID }: Props) {
  const dispatch = useDispatch();
  return fields.map(({ field, label }, index) => (
    <CInput
      key={field}
      isTextInput
      title={label}
      content={names[field]}
      onInputChange={(text) => {
        const name = text.replace(notInNames, '');
        if (name === names[field]) dispatch(addError(onlyLetters));
        else enter({ [field]: name });
      }}
      editable={editable}
      autoFocus={index === 0 && editable}
      maxLength={MAX_NAME_LENGTH}
      errorMsg={messages[field]}
      textInputStyle={{ textTransform: 'uppercase' }}
      testID={`${testID}-${field}-name`}
    />
  ));
}
