/*
 * Drives the start flow through a rendered button, from the press through a failed position and
 * its dialog to the pre-check. The position, the pre-check and the start of the toast phase are
 * mocks, while the dialog is the real one, so it needs the `GlobalModalContainer` around the
 * button.
 */
import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { Button } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../../../../../simulator/testing'
import { GlobalModalContainer } from '../../../shared/dialogs'
import { handleBusinessLoanStatus, useBusinessLoanApplicationCore } from '.'

const LAGOS = { latitude: 6.6, longitude: 3.3 }

test('a second try finds the position, and the pre-check gets it', async () => {
  const parts = {
    getCurrentLocation: vi.fn().mockRejectedValueOnce(new Error('no signal')).mockResolvedValue(LAGOS),
    handlePreVerifyRequest: vi.fn(async () => {}),
    manageLocationToastExternally: true,
    onLocationPhaseStart: vi.fn(),
    customMessages: { tryAgain: 'Once more' },
  }
  const onPreVerificationComplete = vi.fn()
  function Start() {
    const { executeApplicationFlow } = useBusinessLoanApplicationCore(parts)
    // `applyId` is passed on as given, since there is neither an `applyInfo` nor a
    // `refreshApplicationData` to take another from.
    const press = () =>
      void handleBusinessLoanStatus({
        applicationData: { applyId: 'A1' },
        executeApplicationFlow,
        continueAfterPreVerification: true,
        onPreVerificationComplete,
      })
    return <Button title="Start" onPress={press} />
  }
  renderInKit(
    <NavigationContainer>
      <GlobalModalContainer>
        <Start />
      </GlobalModalContainer>
    </NavigationContainer>,
  )
  fireEvent.click(screen.getByRole('button', { name: 'Start' }))
  fireEvent.click(await screen.findByRole('button', { name: 'Once more' }))
  await waitFor(() => expect(onPreVerificationComplete).toHaveBeenCalledWith(LAGOS))
  expect(parts.handlePreVerifyRequest).toHaveBeenCalledWith('A1', LAGOS.latitude, LAGOS.longitude)
  // Once at the start and once for the retry, because the phase ends before the dialog opens.
  expect(parts.onLocationPhaseStart).toHaveBeenCalledTimes(2)
})
