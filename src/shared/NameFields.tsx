/*
 * Draws the two name inputs from one template and passes accepted text up through `enter`. The
 * parent holds the names and the messages. The capitals are a text style only and do not change
 * the value.
 */
import { useDispatch } from 'react-redux';
import { CInput } from '#/components/CInput';
import { addError } from '#/features/App/model/actions';
import { bookingPageTexts } from '#/features/BookingPage/model/texts';
import { onlyLetters } from '#/utils/formMessages';
import { readName } from '#/utils/readEntry';

const { firstName, lastName } = bookingPageTexts.editPassenger;

export type NameField = 'first' | 'last';
type Names = Readonly<Record<NameField, string>>;

type Props = {
  names: Names;
  messages: Partial<Names>;
  /**
   * Receives only the field that changed, for example `{ last: 'Doe' }`, so the parent has to
   * merge it into the names it holds.
   */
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
      read={readName}
      onInputChange={(name) => {
        // Anything but the letters a to z and spaces is refused whole: `Anna Maria` is entered,
        // while `Anna2` raises the error and leaves `names` unchanged. An empty text passes, so a
        // field can be cleared.
        if (/[^a-z ]/i.test(name)) dispatch(addError(onlyLetters));
        else enter({ [field]: name });
      }}
      onFocus={() => props.onFocus?.(field)}
      onBlur={props.onBlur}
      editable={editable}
      autoFocus={field === 'first' && editable}
      errorMsg={messages[field]}
      textInputStyle={{ textTransform: 'uppercase' }}
      testID={`${testID}-${field}-name`}
    />
  ));
}
