import { act, screen } from '@testing-library/react'
import { wait } from 'app/utils'
import { expect, test } from 'vitest'
import { ask } from '../../simulator/host/stage'
import { host, openPage, renderInKit } from '../../simulator/testing'
import { CHECKOUT_COMES, openNewCashier } from './cashier'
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

test('an order keeps its loader, and the back key, when a read that began before it ends', async () => {
  host.facts.platform = 'android'
  renderInKit(<div />)
  const read = openWork()
  const order = openWork()
  await act(async () => void withReadLoading(read.ask))
  await act(async () => void withPageLoading(order.ask))
  await read.end()
  await host.back()
  expect(loaders()).toBe(1)
  await order.end()
  expect(loaders()).toBe(0)
})

test('the screen is not left before the checkout has come, nor held when it has, or never comes', async () => {
  const openCheckout = () => act(async () => openNewCashier(5000, 'A1', 'bf'))
  await openPage('NotFoundPage')
  host.commands['new_cashier/open'] = () => {}
  await openCheckout()
  await host.back()
  expect(host.showsLayer).toBe(true)
  await act(() => wait(CHECKOUT_COMES))
  await host.back()
  expect(host.showsLayer).toBe(false)

  await openPage('NotFoundPage')
  // The PIN page may answer before it has gone.
  await host.show('another app')
  await openCheckout()
  await host.show('this app')
  await host.back()
  expect(host.showsLayer).toBe(true)
  await act(() => wait(CHECKOUT_COMES))

  host.commands['new_cashier/open'] = () => ask('pin', {})
  await openCheckout()
  await host.leave()
  await host.back()
  expect(host.showsLayer).toBe(false)
})

test('work that throws before its first wait leaves no loader behind', async () => {
  renderInKit(<div />)
  const fault = () => {
    throw new Error('A field is missing')
  }
  await act(() => expect(withPageLoading(fault)).rejects.toThrow('A field is missing'))
  expect(loaders()).toBe(0)
})
