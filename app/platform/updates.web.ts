/** The browser always runs the code it was just given. */
export const keepUpToDate = async () => {}
