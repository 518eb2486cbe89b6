/*
 * Checks what surrounds the product cards: the row of entries and the advertisement slots, whose
 * native views are mocked so that a test can report success or failure itself.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import type { AdViewProps } from 'app/platform/AdViews'
import { expect, test, vi } from 'vitest'
import { kingkongItems } from '../../../../simulator/backend/loans/showcase'
import { host, renderInKit } from '../../../../simulator/testing'
import { KingKongRow, LoanHomeAdSection } from '.'

/**
 * `vi.mock` is moved above the imports, so its factory can reach only hoisted values. This object
 * keeps the properties of the latest render; read them at the moment of the call.
 */
const hostView = vi.hoisted(() => ({ props: {} as AdViewProps }))
vi.mock('app/platform/AdViews', () => {
  const Ad = (props: AdViewProps) => {
    hostView.props = props
    return <i data-testid={props.slotId} />
  }
  return { AdBannerView: Ad, AdSingleView: Ad, AdMarqueeView: Ad }
})

// One entry alone renders nothing. Pages open asynchronously, hence the poll.
test('entries come in a pair, and two quick taps open one page', async () => {
  const { container, rerender } = renderInKit(<KingKongRow items={kingkongItems.slice(1)} />)
  expect(container.textContent).toBe('')
  rerender(<KingKongRow items={kingkongItems} />)
  fireEvent.click(screen.getByText('₦50,000'))
  fireEvent.click(screen.getByText('Invite'))
  await expect.poll(() => host.pages).toHaveLength(1)
})

test('a deferred advertisement takes room once it has come; one that failed is asked for again with the next token', () => {
  const slot = (reloadToken: number) => (
    <LoanHomeAdSection
      position="top"
      ids={{ topAdvertisementId: 'top' }}
      reloadToken={reloadToken}
      deferHeightUntilLoaded
    />
  )
  // Undefined means that the advertisement is gone; `0px` means that it is mounted and loading
  // without taking room.
  const height = () => screen.queryByTestId('top')?.parentElement?.style.height
  const { rerender } = renderInKit(slot(0))
  expect(height()).toBe('0px')
  // The callback comes from outside React, so `act` applies its state change before the height is
  // read.
  act(() => hostView.props.onViewFailToLoad?.({}))
  expect(height()).toBeUndefined()
  rerender(slot(1))
  act(() => hostView.props.onViewSuccess?.({}))
  expect(height()).toBe('82px')
})
