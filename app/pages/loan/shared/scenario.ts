let read = () => ''

/** Called by the store of the business loan, so that screens which only need this do not load that store. */
export const bindScenario = (reader: () => string) => {
  read = reader
}

/** The purpose of a merchant's application; empty if there is none. */
export const storedScenario = () => read()
