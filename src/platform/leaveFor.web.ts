/** The page itself goes there: browsers block a new window that nobody has just pressed for. */
export const leaveFor = (address: string) => window.location.assign(address);
