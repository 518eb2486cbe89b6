/**
 * What is wrong, by each name that the files declare more than once. It throws nothing, so that one slip does not keep
 * every page from opening: a test fails on it, and so does whatever uses the name.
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
