const style = getComputedStyle(document.documentElement);

/** The page itself holds it, for its splash screen: nothing has to wait for a file. */
export const whiteLogo = { uri: style.getPropertyValue('--white-logo').replace(/^\s*url\(["']?|["']?\)\s*$/g, '') };
