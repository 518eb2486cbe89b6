/*
 * Collects the recipient's account, has it checked and passes the recipient to the parent. The
 * parent owns the draft; `useAccountCheck` receives it with `onDraftChange`, and its `state`
 * decides which banner shows. A check is asked for when a field loses the focus, a phone number is
 * complete, a bank is chosen or a receive method appears. `recipientOf` then yields the recipient
 * that "Continue" hands over. The list of banks takes the place of the whole page while one is
 * chosen.
 */
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { Box, ChipsGroup, digits, Flex, IconRight, Input, px, Text, useTheme } from 'design-kit'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { Keyboard } from 'react-native'
import {
  acceptGhPhone,
  BANK_ACCOUNT_MAX_LENGTH,
  isAccountComplete,
  type Recipient,
  type RecipientDraft,
  recipientOf,
} from '../recipient'
import type { Bank } from '../service'
import { useAccountCheck } from '../useAccountCheck'
import { CheckingBanner, InvalidAccountBanner, VerifiedNameBanner } from './AccountBanner'
import { BankLogo } from './BankLogo'
import { MethodOption } from './MethodOption'
import { RemitPage } from './RemitPage'
import { SelectBank } from './SelectBank'

export interface RecipientStep {
  /** Call this if the back-end refuses an account whose holder it had returned. */
  setAccountValidateError: () => void
}

interface RecipientViewProps {
  ref: Ref<RecipientStep>
  navigation: Navigation
  onBack: () => void
  /** Undefined until it has loaded. */
  bankList?: Bank[]
  /** Only passed if the banks could not load. */
  onRetryBanks?: () => void
  draft: RecipientDraft
  /**
   * Takes a function of the current draft and not a new draft, so that changes in quick succession
   * build on each other.
   */
  onDraftChange: (change: (current: RecipientDraft) => RecipientDraft) => void
  remarkList: string[]
  onContinue: (recipient: Recipient) => void
  /** The order is being created. */
  submitting: boolean
}

/** The second step: the recipient's account and its holder. */
export function RecipientView(props: RecipientViewProps) {
  const { ref, navigation, onBack, draft, onDraftChange, remarkList, onContinue, submitting } = props
  const { receiveMethod, selectedBank, accountNumber, phoneNumber, remark } = draft
  const { colors } = useTheme()
  const { state, edit, commitRecipientInput, refuse } = useAccountCheck(draft, onDraftChange)
  const [isChoosingBank, setIsChoosingBank] = useState(false)
  // While a check is running or has been refused there is no recipient, whatever the draft holds.
  // Both the name banner and "Continue" depend on this.
  const recipient = state ? undefined : recipientOf(draft)

  // Without a dependency list the handle is renewed on each render, so the parent always reaches
  // the current `refuse`.
  useImperativeHandle(ref, () => ({ setAccountValidateError: refuse }))

  // An account that is already filled in may still have to be checked.
  const checkShown = useEffectEvent(() => commitRecipientInput())
  // Runs on mount and when the receive method changes, but not on each keystroke. The effect event
  // reads the current draft without being a dependency. The method buttons call `onDraftChange`
  // directly, so the check after a switch starts here.
  useEffect(() => checkShown(), [receiveMethod])

  function chooseBank({ bankCode, bankName, bankPic }: Bank) {
    setIsChoosingBank(false)
    // `edit` returns the changed draft, which is passed on at once, because `draft` in this render
    // still has the former bank.
    commitRecipientInput(edit({ selectedBank: { bankCode, bankName, bankPic } }))
  }

  // A complete phone number is checked without waiting for the blur. An account number may have 10
  // to 16 digits, so at 10 it may still grow, and its field waits for the blur instead.
  function typePhone(text: string) {
    const next = edit({ phoneNumber: text })
    if (isAccountComplete(next)) commitRecipientInput(next)
  }

  /** While the keyboard is open the account has not been checked, so the first press only shows its holder. */
  function handleContinue() {
    Keyboard.dismiss()
    // `recipient` belongs to the render in which the button was pressed, so a check started by
    // this press cannot create an order by itself.
    if (recipient) onContinue(recipient)
    else commitRecipientInput()
  }

  // This return comes after all hooks, so their order stays the same, and the component keeps its
  // state while the list is open.
  if (isChoosingBank) {
    return (
      <SelectBank
        navigation={navigation}
        bankList={props.bankList}
        onRetry={props.onRetryBanks}
        selectedBankCode={selectedBank?.bankCode || selectedBank?.bankName}
        onBack={() => setIsChoosingBank(false)}
        onSelect={chooseBank}
      />
    )
  }
  // A complete draft that has not been checked leaves "Continue" enabled, since the press may have
  // to start the check; a running or refused check disables it. The remarks act as a single choice
  // that can be undone: with "Gift" set, a change to ["Gift", "Rent"] finds "Rent", the one that
  // differs, and a change to [] leaves the remark empty.
  return (
    <RemitPage
      title="Recipient"
      onBack={onBack}
      button={{
        title: 'Continue',
        disabled: !!state || !isAccountComplete(draft),
        loading: submitting,
        onPress: handleContinue,
      }}
    >
      {/* Do not allow changes while the order is being created. */}
      <Box pointerEvents={submitting ? 'none' : 'auto'}>
        <Section title="Receive by">
          <Flex gap="spacingX4" accessibilityRole="radiogroup">
            <MethodOption
              label="Bank Account"
              selected={receiveMethod === 'bank'}
              onPress={() => onDraftChange(current => ({ ...current, receiveMethod: 'bank' }))}
            />
            <MethodOption
              label="Mobile Wallet"
              selected={receiveMethod === 'wallet'}
              onPress={() => onDraftChange(current => ({ ...current, receiveMethod: 'wallet' }))}
            />
          </Flex>
          <Box height={px(16)} />
          {receiveMethod === 'bank' ? (
            <>
              <Input.Base
                key="bank"
                wingBlank={false}
                label="Bank"
                placeholder="Select the bank"
                value={selectedBank?.bankName ?? ''}
                addonInputBefore={selectedBank && <BankLogo bank={selectedBank} size={24} />}
                addonInputAfter={<IconRight size={px(16)} color={colors.colorTextAssist} />}
                onPress={() => setIsChoosingBank(true)}
              />
              <Box height={px(16)} />
              <Input.Base
                key="account"
                wingBlank={false}
                label="Account Number"
                placeholder="10 to 16 digits"
                keyboardType="number-pad"
                accept={digits(BANK_ACCOUNT_MAX_LENGTH)}
                value={accountNumber}
                onChangeText={text => edit({ accountNumber: text })}
                onBlur={() => commitRecipientInput()}
              />
            </>
          ) : (
            <Input.Base
              key="wallet"
              wingBlank={false}
              label="Mobile Wallet Number"
              placeholder="000 000 000"
              keyboardType="number-pad"
              addonInputBefore={
                <Text variant="fontT4_M" color="colorTextMain">
                  +233
                </Text>
              }
              accept={acceptGhPhone}
              value={phoneNumber}
              onChangeText={typePhone}
              onBlur={() => commitRecipientInput()}
            />
          )}
          {state === 'running' && <CheckingBanner />}
          {state === 'refused' && <InvalidAccountBanner />}
          {recipient && <VerifiedNameBanner name={recipient.accountName} />}
        </Section>

        {remarkList.length > 0 && (
          <Section title="Remark (Optional)">
            <ChipsGroup
              options={remarkList.map(text => ({ label: text, value: text }))}
              value={[remark]}
              onChange={chosen => edit({ remark: chosen.find(text => text !== remark) ?? '' })}
            />
          </Section>
        )}
      </Box>
    </RemitPage>
  )
}

/**
 * Gives the account fields and the remarks the same titled card and spacing.
 */
const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <Card marginBottom="spacingX6">
    <Text variant="fontT3_M" color="colorTextMain" marginBottom="spacingX6">
      {title}
    </Text>
    {children}
  </Card>
)
