import { act, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { host, renderInKit } from '../../simulator/testing'
import { withBlockingLoader, withPageLoading, withReadLoading } from './hostLoader'

const loaders = () => screen.queryAllByRole('progressbar').length

function openWork() {
  let end = () => {}
  const promise = new Promise<void>(resolve => {
    end = resolve
  })
  return { ask: () => promise, end: () => act(async () => end()) }
}

test.each([
  { loader: withPageLoading, left: 1 },
  { loader: withBlockingLoader, left: 1 },
  { loader: withReadLoading, left: 0 },
])('after the back key, $loader.name leaves $left loader', async ({ loader, left }) => {
  host.facts.platform = 'android'
  renderInKit(<div />)
  const work = openWork()
  await act(async () => void loader(work.ask))
  expect(loaders()).toBe(1)
  await host.back()
  expect(loaders()).toBe(left)
  await work.end()
})

test('a read whose loader was taken away leaves the loader of a later press alone', async () => {
  renderInKit(<div />)
  const read = openWork()
  const order = openWork()
  await act(async () => void withReadLoading(read.ask))
  await host.back()
  await act(async () => void withPageLoading(order.ask))
  await read.end()
  expect(loaders()).toBe(1)
  await order.end()
  expect(loaders()).toBe(0)
})
