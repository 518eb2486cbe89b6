/*
 * Gathers the sheets that a detail page can open: top-up, payout preference, new target and photo.
 * The page holds one `sheet` value and each sheet compares it with its own name, so at most one is
 * visible. Top-up and payout keep their entries in local state and hand over a finished value on
 * submit. `closing` then puts the sheet away before the matching function in `page.writes` runs.
 */
import { AmountEntry, rangeError, rangeHint } from 'app/components/savings'
import { decimalToCents, isIOS } from 'app/utils'
import { Box, Button, QBActionBar, Text } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { Consents, useConsents } from '../components/Consents'
import { PayoutListView } from '../components/PayoutListView'
import { TargetTypeSheet } from '../components/TargetTypeSheet'
import type { CreationParams } from '../create/plan'
import type { PayoutCode } from '../types'
import { PhotoPickerSheet } from './PhotoPickerSheet'
import type { DetailPage } from './useTargetDetail'

interface DetailSheetsProps {
  page: DetailPage
  /** More parameters for the form of a new target. */
  template: CreationParams
}

/** All sheets of a detail page. The content of a sheet mounts at each opening. */
export function DetailSheets({ page, template }: DetailSheetsProps) {
  const { sheet, writes } = page
  const close = () => page.setSheet(undefined)
  // Wraps a write so that submitting dismisses the keyboard, closes the sheet and then writes, in
  // that order. For example, `closing(writes.topUp)` called with 5000 clears `sheet` first and
  // then calls `topUp(5000)`. The write isn't awaited, so its outcome can't be shown inside the
  // sheet.
  const closing =
    <Value,>(write: (value: Value) => void) =>
    (value: Value) => {
      Keyboard.dismiss()
      close()
      write(value)
    }
  // The photo choice is reported by position alone: 1 is the album on iOS but the camera
  // elsewhere, so `changePicture` must count by the same platform order. It isn't wrapped in
  // `closing` because the picker calls `onClose` itself. In the new-target params `template` is
  // spread last and wins over `page.limits`.
  return (
    <>
      <QBActionBar
        avoidsKeyboard
        visible={sheet === 'topUp'}
        title="Top up"
        actionType="none"
        onClose={close}
        content={<TopUp {...page.topUpLimits} onSubmit={closing(writes.topUp)} />}
      />
      <QBActionBar
        visible={sheet === 'payout'}
        title="Payout Preference"
        actionType="none"
        onClose={close}
        content={<PayoutChoice current={page.detail.data?.payoutOptionType} onSubmit={closing(writes.setPayout)} />}
      />
      <TargetTypeSheet visible={sheet === 'newTarget'} onClose={close} params={{ ...page.limits, ...template }} />
      <PhotoPickerSheet
        visible={sheet === 'photo'}
        array={isIOS() ? ['Choose from Album'] : ['Take a Photo', 'Choose from Album']}
        onPicked={writes.changePicture}
        onClose={close}
      />
    </>
  )
}

/** Amounts are minor units. */
function TopUp({ min, max, onSubmit }: { min: number; max: number; onSubmit: (principal: number) => void }) {
  // The raw text is kept, not a number, so that a half-typed decimal stays as entered.
  const [typed, setTyped] = useState('')
  const error = rangeError(typed, min, max)
  // An entry out of range counts as 0, which disables the button. With a `min` of 1000, typing 5
  // means 500 minor units, so the error shows and the principal is 0; typing 20 gives 2000 and can
  // be submitted.
  const principal = error ? 0 : decimalToCents(typed)
  return (
    <Box gap="spacingX8" paddingBottom="spacingX6">
      <Text variant="fontT3" color="colorPrimary">
        Instantly top up this savings target!
      </Text>
      <AmountEntry
        label="Enter an amount"
        placeholder={rangeHint(min, max)}
        value={typed}
        error={error}
        onChangeText={setTyped}
      />
      <Button block title="Top up" disabled={principal <= 0} onPress={() => onSubmit(principal)} />
    </Box>
  )
}

function PayoutChoice({ current, onSubmit }: { current?: PayoutCode; onSubmit: (option: PayoutCode) => void }) {
  // The current preference is only the starting value. Because the content mounts anew at each
  // opening, a choice that was left unconfirmed is forgotten; without a preference the button
  // stays disabled until one is picked.
  const [option, setOption] = useState(current)
  const consents = useConsents([], option)
  return (
    <Box paddingBottom="spacingX6">
      <Box marginBottom="spacingX6">
        <PayoutListView isDialog selectedPayOut={option} onPress={setOption} />
      </Box>
      <Consents consents={consents} />
      <Button block title="Confirm" disabled={!option} onPress={() => option && consents.check() && onSubmit(option)} />
    </Box>
  )
}
