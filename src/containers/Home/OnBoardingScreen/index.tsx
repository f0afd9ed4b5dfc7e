/*
 * Renders the shared UnbuiltPage under the name OnBoardingScreen.
 */
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function OnBoardingScreen() {
  return <UnbuiltPage name="OnBoardingScreen" />;
}
