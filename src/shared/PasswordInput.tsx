/*
 * Wraps the common text input for passwords and puts a button in its icon slot that switches
 * between masked and readable text.
 */
import { type ComponentProps, useState } from 'react';
import { CInput } from '#/components/CInput';
import { Touchable } from '#/components/Touchable';
import { HidePasswordIcon, ShowPasswordIcon } from '#/icons';

/** Keeps the password unreadable until its owner wants to see it. */
export function PasswordInput(props: ComponentProps<typeof CInput>) {
  const [isShown, setIsShown] = useState(false);
  const Icon = isShown ? ShowPasswordIcon : HidePasswordIcon;
  // The spread stands after autoComplete, so a caller can replace that value, but before
  // isTextInput, isSecure and icon, which a caller therefore can't override.
  return (
    <CInput
      autoComplete="current-password"
      {...props}
      isTextInput
      isSecure={!isShown}
      icon={
        <Touchable
          aria-label={isShown ? 'Hide password' : 'Show password'}
          onPress={() => setIsShown(!isShown)}
          hitSlop={12}
          testID={isShown ? 'signin-show-password' : 'signin-hide-password'}
        >
          <Icon width={20} height={16} />
        </Touchable>
      }
    />
  );
}
