import { fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { paste } from '../../../simulator/testing'

/** Taps the last element with that text or label, late enough after the previous tap. */
export async function tap(name: string) {
  const find = () => screen.queryAllByLabelText(name).at(-1) ?? screen.getAllByText(name).at(-1)
  const target = await waitFor(find)
  resetLastTime()
  fireEvent.click(target as HTMLElement)
}

export const type = async (label: string, value: string) => paste(await screen.findByLabelText(label), value)
