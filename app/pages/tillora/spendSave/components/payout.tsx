/*
 * Lets the member choose where a withdrawal is paid to, and agree to the Tillora terms. The card
 * shows the current choice, the options dialog reports a new one at once, without a confirm step,
 * and the terms dialog reports agreement. None of them closes itself or stores the result; that is
 * left to the callbacks. The dialogs render just their content, so the caller has to put them in a
 * window.
 */
import { KovaloBalanceIcon, TilloraIcon } from 'app/assets/savings/pictures'
import { Agreement } from 'app/components'
import { ButtonPair, FormCard, TILLORA_TERMS } from 'app/components/savings'
import { useLoad } from 'app/request'
import { Flex, IconFont, IconRight, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { PayoutOptionType } from '../constants'
import { isTilloraNewcomer } from '../service'
import { SheetTitle } from './Sheet'

/**
 * Both views draw from this list, and its order is the order in the dialog. `name` is the wording
 * of the card, `offer` that of the dialog: the same option reads "Tillora" in one and "Tillora
 * Balance" in the other.
 */
const OPTIONS = [
  { option: PayoutOptionType.KOVALO_BALANCE, Icon: KovaloBalanceIcon, name: 'Kovalo Balance', offer: 'Kovalo Balance' },
  { option: PayoutOptionType.TILLORA, Icon: TilloraIcon, name: 'Tillora', offer: 'Tillora Balance' },
]

export function WithdrawToAccountView({ payoutOptionType }: { payoutOptionType: PayoutOptionType }) {
  const { colors } = useTheme()
  // With a value that is not in the list, the card keeps its heading and shows no account.
  const chosen = OPTIONS.find(({ option }) => option === payoutOptionType)
  return (
    <FormCard gap="spacingX6">
      <Text variant="fontT3_M" color="colorTextMain">
        Withdraw to
      </Text>
      {chosen && (
        <Flex gap="spacingX5">
          <chosen.Icon size={28} />
          <Text variant="fontT3" color="colorTextMain" flex={1}>
            {chosen.name}
          </Text>
          <IconRight size={px(16)} color={colors.colorTextAssist} />
        </Flex>
      )}
    </FormCard>
  )
}

interface WithdrawOptionsDialogProps {
  /** If this is unknown, the dialog loads it. */
  newTilloraUser?: boolean | null
  payoutOptionType: PayoutOptionType
  onOptionsItemSelected: (option: PayoutOptionType, isNewcomer: boolean | undefined) => void
  onCloseClick: () => void
}

export function WithdrawOptionsDialog({
  newTilloraUser,
  payoutOptionType,
  onOptionsItemSelected,
  onCloseClick,
}: WithdrawOptionsDialogProps) {
  const { colors } = useTheme()
  // Holds the answer from the first render, with null turned into undefined. A later change of the
  // prop neither starts nor cancels the request below.
  const [given] = useState(newTilloraUser ?? undefined)
  const [chosen, setChosen] = useState(payoutOptionType)
  // Runs when the caller did not know the answer. A reply without a status counts as false, so
  // undefined remains the sign that nothing has been read yet.
  const asked = useLoad(async () => (await isTilloraNewcomer()).data?.tilloraMemberStatus ?? false, {
    enabled: given === undefined,
  })

  // Marks the option at once and reports it, even when it was chosen already. The second argument
  // is undefined if the member taps before the request has answered, so the caller must handle
  // that case.
  function choose(option: PayoutOptionType) {
    setChosen(option)
    onOptionsItemSelected(option, given ?? asked.data)
  }

  return (
    <>
      <SheetTitle title="Withdraw Options" onClose={onCloseClick} />
      <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)} marginBottom="spacingX4">
        The funds will be withdrawn from your Spend & Save account to the receive account you have chosen.
      </Text>
      {OPTIONS.map(({ option, Icon, offer }, index) => (
        <Pressable
          key={option}
          accessibilityRole="radio"
          aria-checked={option === chosen}
          onPress={() => choose(option)}
          style={[styles.option, index > 0 && { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine }]}
        >
          <Icon size={28} />
          <Text variant="fontT4" color="colorTextMain" flex={1}>
            {offer}
          </Text>
          {option === chosen && <IconFont name="confirm" size={px(20)} color={colors.colorPrimary} />}
        </Pressable>
      ))}
    </>
  )
}

/**
 * Cancel and the close button do the same. Agreeing registers nothing here; `onAgreeClick` has to
 * do it.
 */
export function TilloraTermsConditionsDialog({
  onCloseClick,
  onAgreeClick,
}: Record<'onCloseClick' | 'onAgreeClick', () => void>) {
  const { colors } = useTheme()
  return (
    <>
      <SheetTitle title="Terms & Conditions" onClose={onCloseClick} />
      <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)}>
        {
          "By clicking 'Agree,' I give my consent to register for the Tillora Service and agree to deposit both the principal and interest earned from maturing Savings products into my Tillora account.\n\n"
        }
        This action confirms my acceptance of the
        <Agreement
          link={TILLORA_TERMS}
          linkDescribe=" Terms and Conditions"
          style={{ fontSize: px(14), color: colors.colorLink }}
        />{' '}
        for Tillora.
      </Text>
      <ButtonPair confirmText="Agree" onConfirm={onAgreeClick} onCancel={onCloseClick} />
    </>
  )
}

const styles = StyleSheet.create({
  option: { height: px(56), flexDirection: 'row', alignItems: 'center', gap: px(10) },
})
