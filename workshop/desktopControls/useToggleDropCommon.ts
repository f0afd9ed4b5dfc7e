import { useState } from 'react';

/** Keeps a dropdown's open flag: its trigger toggles, a click outside it closes. */
export function useToggleDropCommon() {
  const [isDropdownActive, setIsDropdownActive] = useState(false);
  return {
    isDropdownActive,
    toggleDropdown: () => setIsDropdownActive((isActive) => !isActive),
    closeDropdown: () => setIsDropdownActive(false),
  };
}
