/*
 * Asks for an e-mail address and a period, lets the member confirm the address in a dialog, and
 * then sends the request. The address is what was typed, or else the known one; the period is one
 * of the caller's, or a custom range of days. The button stays disabled until address, period and
 * the caller's own fields are complete. Its dialog starts the request, which waits for the dialog
 * to go, runs under the page loader and ends in `onSent` or a toast.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { failureOf, isLeftToHost } from 'app/request'
import { emailValidator, isIOS, regularFont, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, ErrorText, Modal, px, Text, TextField, Toast, useTheme, withoutBlanks } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Keyboard } from 'react-native'
import { FormCard, PageFoot } from '../formParts'
import { SavingsPage } from '../SavingsPage'
import { type DayRange, DayRangeRow, RadioRow, SectionTitle } from './parts'

/** The days are only set for the period "custom". */
export interface StatementRequest<Period> extends DayRange {
  email: string
  period: Period | 'custom'
}

interface StatementFormProps<Period> {
  navigation: Navigation
  /** As in "Your … statement". */
  product: string
  /** Fills the field until the member types. It may arrive after the form has mounted. */
  knownEmail?: string
  /** The first one is selected initially. "custom" is added after them. */
  periods: { key: Period; label: string }[]
  /** The earliest day that can be picked, in ms. */
  firstTime: number
  /** False while the fields in `children` are incomplete. */
  isReady?: boolean
  /** The `respMsg` of a rejection shows in a toast. */
  submit: (request: StatementRequest<Period>) => Promise<unknown>
  /**
   * Gets the trimmed address that was sent, not the raw text of the field.
   */
  onSent: (email: string) => void
  /**
   * Extra fields, drawn below the period. Their state stays with the caller, who reports through
   * `isReady` whether they are complete.
   */
  children?: ReactNode
}

/** Asks for a statement by e-mail. */
export function StatementForm<Period extends string>(props: StatementFormProps<Period>) {
  const { navigation, product, knownEmail = '', periods, firstTime, isReady = true } = props
  const { colors } = useTheme()
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  // Undefined means that the member has not typed, so a `knownEmail` that arrives late still
  // shows. A cleared field is '' and counts as typed: the known address does not come back.
  const [typed, setTyped] = useState<string>()
  const [isTyping, setIsTyping] = useState(false)
  // The initial value is taken at mount only, so periods that change later do not move the
  // selection. With an empty list, "custom" is selected.
  const [period, setPeriod] = useState<Period | 'custom'>(periods[0]?.key ?? 'custom')
  // Stays set while another period is selected, so the picked days are still there when the member
  // returns to "custom".
  const [range, setRange] = useState<DayRange>({})
  const email = (typed ?? knownEmail).trim()
  const isCustom = period === 'custom'
  // A custom range needs both days. Picking a new first day can clear the last one, which disables
  // the button again.
  const canConfirm = isReady && emailValidator(email) && (!isCustom || (!!range.startTime && !!range.endTime))

  // Uses the values of the render in which the button was pressed, because the dialog holds on to
  // this closure. So the address that the member confirms is the one that is sent. `onSent` needs
  // the `true` from the end of the run; a rejection goes to the second handler instead.
  const doSubmit = () =>
    run(async () => {
      // Until the dialog has closed.
      await pause(500)
      // Spreading false adds nothing, so days that were picked before the member changed to
      // another period are not sent with it.
      await withPageLoading(() => props.submit({ email, period, ...(isCustom && range) }))
      return true
    }).then(
      isSent => isSent && props.onSent(email),
      error => {
        // These failures get no toast here, and the form stays as it was.
        if (isLeftToHost(error)) return
        Toast.failed({ content: failureOf(error).respMsg || 'Failed to submit request, please try again' })
      },
    )

  // Sends nothing yet: the request starts with the OK of the dialog. The keyboard is dismissed
  // first, so that it does not stay up around the dialog.
  function handleConfirm() {
    Keyboard.dismiss()
    const fontSize = px(isIOS() ? 16 : 15)
    Modal.confirm({
      title: 'Confirm Email Address',
      content: (
        <Box gap="spacingX2">
          <Text color="colorTextNormal" textAlign="center" fontSize={fontSize}>
            {`Your ${product} statement will be sent to your email address`}
          </Text>
          <Text color="colorPrimary" textAlign="center" fontSize={fontSize}>
            {email}
          </Text>
        </Box>
      ),
      onOk: () => void doSubmit(),
    })
  }

  return (
    <SavingsPage
      navigation={navigation}
      title="Download Statement"
      viewStyle={{ paddingBottom: px(24) }}
      bottomView={
        <PageFoot>
          <Button block title="Confirm" disabled={!canConfirm} loading={isRunning} onPress={handleConfirm} />
        </PageFoot>
      }
    >
      <SectionTitle>Email Address</SectionTitle>
      <FormCard paddingVertical="spacingNull">
        <TextField
          accessibilityLabel="Email Address"
          placeholder="Enter your email address"
          placeholderTextColor={colors.colorTextDisable}
          keyboardType="email-address"
          autoCapitalize="none"
          accept={withoutBlanks()}
          value={typed ?? knownEmail}
          onChangeText={setTyped}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          style={[regularFont(px(16), colors.colorTextMain), { height: px(48), padding: 0 }]}
        />
      </FormCard>
      {!isTyping && !!email && !emailValidator(email) && (
        <ErrorText marginTop="spacingX2">Invalid email address</ErrorText>
      )}
      <Box marginTop="spacingX8">
        <SectionTitle>Statement Period</SectionTitle>
      </Box>
      <FormCard paddingVertical="spacingX2" accessibilityRole="radiogroup">
        {[...periods, { key: 'custom', label: 'Custom Range' } as const].map(({ key, label }) => (
          <RadioRow key={key} label={label} selected={key === period} onPress={() => setPeriod(key)} />
        ))}
        {isCustom && <DayRangeRow range={range} firstTime={firstTime} onChange={setRange} />}
      </FormCard>
      {props.children}
    </SavingsPage>
  )
}
