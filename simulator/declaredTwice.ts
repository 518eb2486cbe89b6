/**
 * Returns an error text for each name that the files declare more than once. It does not throw, because one mistake
 * would keep every page from opening. Instead a test fails, and so does any code that uses the name.
 */
export function declaredTwice<File>(files: Record<string, File>, namesOf: (file: File) => string[]) {
  const places = new Map<string, string>()
  const faults = new Map<string, string>()
  for (const [place, file] of Object.entries(files)) {
    for (const name of namesOf(file)) {
      if (places.has(name)) faults.set(name, `${name} is declared twice: in ${places.get(name)} and ${place}`)
      places.set(name, place)
    }
  }
  return faults
}
