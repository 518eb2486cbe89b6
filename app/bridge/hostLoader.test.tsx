import { act, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { host, renderInKit } from '../../simulator/testing'
import { withBlockingLoader, withPageLoading, withReadLoading } from './hostLoader'

const loaders = () => screen.queryAllByRole('progressbar').length

test.each([
  { loader: withPageLoading, left: 1 },
  { loader: withBlockingLoader, left: 1 },
  { loader: withReadLoading, left: 0 },
])('after the back key, $loader.name leaves $left loader', async ({ loader, left }) => {
  host.facts.platform = 'android'
  renderInKit(<div />)
  const work = Promise.withResolvers<void>()
  let ended: Promise<void> | undefined
  await act(async () => {
    ended = loader(() => work.promise)
  })
  expect(loaders()).toBe(1)
  await host.back()
  expect(loaders()).toBe(left)

  work.resolve()
  await act(async () => ended)
})

test('a read whose loader was taken away leaves the loader of a later press alone', async () => {
  renderInKit(<div />)
  const read = Promise.withResolvers<void>()
  const order = Promise.withResolvers<void>()
  await act(async () => void withReadLoading(() => read.promise))
  await host.back()
  await act(async () => void withPageLoading(() => order.promise))
  await act(async () => read.resolve())
  expect(loaders()).toBe(1)
  await act(async () => order.resolve())
  expect(loaders()).toBe(0)
})
