let held = '';

/** Keeps a typed password in memory until the next screen takes it: navigation state would put it on the disk. */
export const handOverPassword = (password: string) => {
  held = password;
};

/** Gives the password once. */
export const takePassword = () => {
  const password = held;
  held = '';
  return password;
};
