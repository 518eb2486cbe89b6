/*
 * Checks how the error sources are searched, and when a rendered display calls its listeners.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Button } from 'design-kit'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { renderInKit } from '../../../../../../simulator/testing'
import { getAllErrors, getFirstError, processErrorMessages } from './model'
import { UniversalErrorDisplay } from './UniversalErrorDisplay'

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

// The unflagged record stops processErrorMessages, which returns []. The other two go on to the
// plain texts, where the second 'A' is dropped as a duplicate.
test('a source that yields nothing ends the search of a display, and of nothing else', () => {
  const sources = { apiErrorTextInfos: [{ hasError: false, message: 'old' }], errors: ['A', 'B'], error: 'A' }
  expect([getFirstError(sources), getAllErrors(sources), processErrorMessages(sources)]).toEqual(['A', ['A', 'B'], []])
})

// The first press sets ' ', which is blank after trimming: the error stays, and the new `errors`
// array is not reported again. The second sets ' 1', which hides both messages with one report.
test('a display reports each message once, and then that input has hidden them', async () => {
  const told: string[] = []
  function Field() {
    const [value, setValue] = useState('')
    return (
      <>
        <UniversalErrorDisplay
          fieldName="bvn"
          errors={['A', 'B']}
          currentValue={value}
          onErrorShow={({ message }) => told.push(message)}
          onErrorHide={({ id }) => told.push(id)}
          onErrorClear={name => told.push(name)}
        />
        <Button title="Type" onPress={() => setValue(value ? ' 1' : ' ')} />
      </>
    )
  }
  renderInKit(<Field />)
  await press('Type')
  await press('Type')
  expect(told).toEqual(['A', 'B', 'bvn-hidden', 'bvn'])
})
