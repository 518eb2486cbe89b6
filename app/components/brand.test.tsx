/*
 * Renders a probe component that prints the hook's result as JSON, then compares the colours just
 * below and exactly at the version where the loan brand begins.
 */
import { render, screen } from '@testing-library/react'
import { clearVersionCode } from 'app/bridge/versionCode'
import { lightTheme } from 'app/themes'
import { Text, ThemeProvider } from 'design-kit'
import { Platform } from 'react-native'
import { expect, test } from 'vitest'
import { host } from '../../simulator/testing'
import { useVeltoCashPrimaryColor } from './brand'

const Brand = () => <Text>{JSON.stringify(useVeltoCashPrimaryColor())}</Text>
const open = () =>
  render(
    <ThemeProvider theme={lightTheme}>
      <Brand />
    </ThemeProvider>,
  )
/**
 * JSON.stringify drops undefined values, so the styles that older versions lack are simply absent
 * from the parsed object.
 */
const shown = () => JSON.parse(screen.getByText(/versionCode/).textContent ?? '')

test.each(['android', 'ios'] as const)('on %s the loan brand is worn from 7.10.0 on', async platform => {
  Platform.OS = platform
  host.facts.version = '7.9.5'
  const { unmount } = open()
  // 7.9.5 becomes 7 × 10000 + 9 × 100 + 5 = 70905, below the limit of 71000.
  expect(shown()).toEqual({
    versionCode: 70905,
    isAppV710OrAbove: false,
    primaryColor: '#6A35FF',
    loadingPrimaryColor: '#6A35FF',
    primaryButtonStyle: { backgroundColor: '#6A35FF', borderColor: '#6A35FF' },
  })
  unmount()

  // useVersion starts from the known code, so that is cleared before the host reports another
  // version.
  clearVersionCode()
  host.facts.version = '7.10.0'
  open()
  expect(shown()).toMatchObject({
    versionCode: 71000,
    primaryColor: '#00A49A',
    secondaryButtonStyle: { backgroundColor: '#EBFDFC', borderColor: '#EBFDFC' },
    disabledButtonStyle: { backgroundColor: '#B1E5E2', borderColor: '#B1E5E2' },
    secondaryTextStyle: { color: '#00A49A' },
  })
})
