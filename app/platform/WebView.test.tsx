/*
 * Checks the wrapper's link filter and its messages with a page given as mark-up, whose second
 * link leads to a served page.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { servePage } from '../../simulator/webPages'
import { WebView } from './WebView'

test('a page follows only the links that the filter lets through, and posts under its own address', async () => {
  servePage(/shop\.example\/pay/, () => '<button data-message="order-1">Pay</button>')
  const onMessage = vi.fn()
  render(
    <WebView
      source={{ html: '<a href="https://other.example/">Away</a><a href="https://shop.example/pay">On</a>' }}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('https://shop.example/')}
      onMessage={({ nativeEvent: { url, data } }) => onMessage(url, data)}
    />,
  )
  // The refused link comes first: had it been followed, the "On" link would be gone and no message
  // would arrive from the shop.
  fireEvent.click(await screen.findByText('Away'))
  fireEvent.click(screen.getByText('On'))
  fireEvent.click(await screen.findByText('Pay'))
  expect(onMessage.mock.calls).toEqual([['https://shop.example/pay', 'order-1']])
})
