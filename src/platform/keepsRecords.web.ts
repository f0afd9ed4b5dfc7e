/** People can forbid their browser to keep anything for a site. */
export function keepsRecords() {
  try {
    localStorage.setItem('keepsRecords', '');
    localStorage.removeItem('keepsRecords');
    return true;
  } catch {
    return false;
  }
}
