/*
 * Renders the shared UnbuiltPage under the name DatePickerScreen.
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function DatePickerScreen() {
  return <UnbuiltPage name="DatePickerScreen" />;
}
