let read = () => ''

/** The store of the business loan registers itself: who only borrows does not load it. */
export const bindScenario = (reader: () => string) => {
  read = reader
}

/** What a merchant's application is about; empty outside one. */
export const storedScenario = () => read()
