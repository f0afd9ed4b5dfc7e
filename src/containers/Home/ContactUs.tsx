/*
 * Renders the shared UnbuiltPage under the name ContactUs.
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function ContactUs() {
  return <UnbuiltPage name="ContactUs" />;
}
