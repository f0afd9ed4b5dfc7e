/*
 * Dresses `RoundCheckbox` up as a box with a tick; the caller holds the state and changes it in
 * `onToggle`.
 */
import { RoundCheckbox } from '#/components/RoundCheckbox';
import { CheckboxOffIcon, CheckboxOnIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { title: string; isTicked: boolean; onToggle: (isTicked: boolean) => void; testID: string };

export function TickBox({ title, isTicked, onToggle, testID }: Props) {
  // The icon is handed over for both states, so the empty box has to be picked here too.
  const Icon = isTicked ? CheckboxOnIcon : CheckboxOffIcon;
  return (
    <RoundCheckbox
      checked={isTicked}
      onValueChange={onToggle}
      size={18}
      icon={<Icon width={18} height={18} />}
      backgroundColor={baseStyleGuide.white}
      title={title}
      testID={testID}
    />
  );
}
