import { useDispatch } from 'react-redux';
import { CInput } from '#/components/CInput';
import { addError } from '#/features/App/model/actions';
import { onlyLetters } from '#/features/BookingPage/model/rules/messages';
import { bookingPageTexts } from '#/features/BookingPage/model/texts';
import { notInNames } from '#/utils/typedCharacters';

const MAX_NAME_LENGTH = 32;

const { firstName, lastName } = bookingPageTexts.editPassenger;

export type NameField = 'first' | 'last';
type Names = Readonly<Record<NameField, string>>;

type Props = {
  names: Names;
  messages: Partial<Names>;
  enter: (entry: Partial<Names>) => void;
  labels?: Names;
  editable?: boolean;
  onFocus?: (field: NameField) => void;
  onBlur?: () => void;
  testID: string;
};

/** First and last name, in capitals as tickets print them. */
export function NameFields(props: Props) {
  const { names, messages, enter, labels = { first: firstName, last: lastName }, editable, testID } = props;
  const dispatch = useDispatch();
  return (['first', 'last'] as const).map((field) => (
    <CInput
      key={field}
      isTextInput
      title={labels[field]}
      content={names[field]}
      onInputChange={(text) => {
        const name = text.replace(notInNames, '');
        if (name === names[field]) dispatch(addError(onlyLetters));
        else enter({ [field]: name });
      }}
      onFocus={() => props.onFocus?.(field)}
      onBlur={props.onBlur}
      editable={editable}
      autoFocus={field === 'first' && editable}
      maxLength={MAX_NAME_LENGTH}
      errorMsg={messages[field]}
      textInputStyle={{ textTransform: 'uppercase' }}
      testID={`${testID}-${field}-name`}
    />
  ));
}
