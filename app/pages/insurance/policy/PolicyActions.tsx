/*
 * Shows the row of icon buttons under a policy and carries out what they do. Some buttons depend
 * on the policy's fields: auto-renewal needs a defined `renewalSwitch`, payment records need
 * `isPeriodPay`, and telemedicine needs a number or a message, while claim and download are there
 * for every policy. Each handler logs its click first and then opens a screen, a web page, a chat
 * or an alert. The component keeps no state of its own.
 */
import type { Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { useWhatsApp } from 'app/components'
import { FormCard } from 'app/components/savings'
import { toastFailure } from 'app/request'
import { isFastClick } from 'app/utils'
import { type GlyphName, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { logClick } from '../analytics'
import { PolicyStatus } from '../constants'
import type { Policy } from '../types'

/** Each "-" of the label breaks its line. */
function ActionButton({ label, icon, onPress }: { label: string; icon: GlyphName; onPress: () => void }) {
  const { colors } = useTheme()
  // A press that `isFastClick` reports as too quick is dropped here, so the handlers need no guard
  // against double taps. "Auto-Renewal" becomes two lines, and the hyphen that ends "Claim-" turns
  // into a closing line break.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => isFastClick() || onPress()} style={styles.cell}>
      <IconFont name={icon} size={px(24)} color={colors.colorTextMain} />
      <Text
        variant="fontT2"
        color="colorTextMain"
        textAlign="center"
        maxFontSizeMultiplier={1.05}
        marginTop="spacingX1"
      >
        {label.replaceAll('-', '\n')}
      </Text>
    </TouchableOpacity>
  )
}

interface Props {
  navigation: Navigation
  policy: Policy
  /** The product's name in events. */
  itemName: string
  onChanged: () => void
}

export function PolicyActions({ navigation, policy, itemName, onChanged }: Props) {
  const { openWhatsApp } = useWhatsApp()
  // The empty defaults keep the word "undefined" out of the query strings and the alert text
  // below.
  const { orderId = '', insuranceCode = '', policyUrl, orgName = '', email = '' } = policy
  const { telemedicineNumber, telemedicineUrl, telemedicineMsg } = policy

  function manageRenewal() {
    logClick('InsurancePolicyDetail_AutoRenewal', itemName)
    // The button stays visible on an expired policy, but a press is then logged and goes no
    // further.
    if (policy.policyStatus === PolicyStatus.Expired) return
    // The whole policy travels along, so the next screen can show it before its own load ends. It
    // calls `onReLoadCallBack` after an attempt to change the switch.
    navigation.navigate('RenewalManagement', { ...policy, onReLoadCallBack: onChanged })
  }

  function claim() {
    logClick('InsurancePolicyDetail_Claim', itemName)
    pageToWebView(`/tillora/insurance/claim?insuranceCode=${insuranceCode}`)
  }

  function download() {
    logClick('PolicyDetail_DownloadPolicy')
    const sorry = `Sorry, downloading policy isn't currently supported now. Please contact the insurance provider ${orgName} for help.`
    // Without a document address there is nothing to open, so the alert names the insurer to
    // contact instead.
    if (!policyUrl) Modal.alert({ content: sorry, okText: 'OK' })
    else pageToWebView(`/tillora/pdf?title=Policy&sendEmail=1&url=${policyUrl}&orderId=${orderId}&email=${email}`)
  }

  function consult() {
    logClick('PolicyDetail_Open_Telemedicine')
    const chat = { phoneNumber: telemedicineNumber, message: telemedicineUrl, useWebFallback: true }
    // The address, sent as the text of the chat, wins over `telemedicineMsg`; the message is shown
    // only when there is no address. A chat that fails to open ends in a toast rather than an
    // unhandled rejection.
    if (telemedicineUrl) openWhatsApp(chat).catch(error => toastFailure(error, 'WhatsApp could not be opened'))
    else if (telemedicineMsg) Modal.alert({ content: telemedicineMsg, okText: 'OK' })
  }

  return (
    <FormCard flexDirection="row" flexWrap="wrap" rowGap="spacingX5" paddingHorizontal="spacingX1">
      {policy.renewalSwitch !== undefined && (
        <ActionButton label="Auto-Renewal" icon="AutoSave" onPress={manageRenewal} />
      )}
      {policy.isPeriodPay && (
        <ActionButton
          label="Payment-Record"
          icon="TransactionHistory"
          onPress={() => navigation.navigate('InsurancePayRecord', { orderId })}
        />
      )}
      <ActionButton label="Claim-" icon="Agreements" onPress={claim} />
      <ActionButton label="Download-Policy" icon="Download" onPress={download} />
      {!!(telemedicineNumber || telemedicineMsg) && (
        <ActionButton label="Telemedicine" icon="finance" onPress={consult} />
      )}
    </FormCard>
  )
}

/**
 * Four cells fill a row. With all five buttons present, the fifth wraps to a second row.
 */
const styles = StyleSheet.create({ cell: { width: '25%', alignItems: 'center' } })
