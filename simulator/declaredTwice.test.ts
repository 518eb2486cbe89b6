/*
 * Checks that the lists of duplicates which the back-end and the host commands export are empty,
 * and tries declaredTwice on two small made-up files.
 */
import { expect, test } from 'vitest'
import { endpointsTwice, pagesTwice } from './backend'
import { declaredTwice } from './declaredTwice'
import { commandsTwice } from './host/commands'

test('no endpoint, host command or set of start parameters is declared twice', () => {
  expect([...endpointsTwice.values(), ...commandsTwice.values(), ...pagesTwice.values()]).toEqual([])
})

test('a name is found twice within a file as across files', () => {
  // The fault of y comes first, because file a is read to its end before b.
  const faults = declaredTwice({ a: ['x', 'y', 'y'], b: ['x', 'z'] }, names => names)
  expect([...faults.values()]).toEqual(['y is declared twice: in a and a', 'x is declared twice: in a and b'])
})
