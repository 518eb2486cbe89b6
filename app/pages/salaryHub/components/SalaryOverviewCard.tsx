/*
 * Draws the black salary card, with the deposit strip below it. Before a salary has been entered
 * it shows a welcome with one button; afterwards it shows the monthly and annual figures, an eye
 * to hide them, and the bank. Salary entry goes through the shared dialog, bank choice through a
 * native picker followed by a save. Both end in the same parent callback, which is expected to
 * bring a new record through the data prop, as the card keeps no copy of it.
 */
import { SalaryPicture } from 'app/assets/salaryHub/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { selectBank } from 'app/bridge/commands'
import { CachedImageView, VXButton, VXStyleSheet } from 'app/components'
import { mediumFont, numberFont, regularFont, useIsOpen, useOneAtATime, useToday } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { isChooseBank, salaryLabel, salaryText, setFontSize, yearOf } from '../model'
import { saveAndTell, useSalaryEntry } from '../salary'
import { postBankInfo, type SalaryInfo } from '../service'
import { DepositTip } from './DepositTip'
import { SalaryAmountInputModal } from './SalaryAmountInputModal'

interface SalaryOverviewCardProps {
  data: SalaryInfo
  navigation: Navigation
  /** Called when a salary or a bank was saved. */
  handleConfirmSalaryCallback: () => void
}

/**
 * What the native picker returns. Its bankUrl is sent to the back-end as bankIconUrl, the name
 * under which the record later supplies the logo.
 */
interface Bank {
  bankCode?: string
  bankName?: string
  bankUrl?: string
}

/**
 * Fixed rather than taken from the theme, because the panel behind it is black in light and dark
 * mode alike.
 */
const WHITE = '#FFFFFF'

export function SalaryOverviewCard({ data, navigation, handleConfirmSalaryCallback }: SalaryOverviewCardProps) {
  // A missing salary becomes 0 here, so the comparison and the font size below always work on a
  // number when the field is undefined.
  const { month, monthlySalary = 0, annualIncome } = data
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  const [isShown, setIsShown] = useState(true)
  const year = yearOf(month, useToday())
  // The second argument describes the salary to edit. Without one it is amount 0 and year 0; with
  // a salary of 250000 it carries that amount and the year worked out by yearOf from the month and
  // today.
  const entry = useSalaryEntry(
    data,
    { amount: monthlySalary, year: monthlySalary > 0 ? year : 0, month },
    handleConfirmSalaryCallback,
  )

  useEffect(() => {
    // Tied to the whole data object, so a refreshed record that is a new object logs the view
    // again. A salary of 0 or undefined logs nothing.
    if (data.monthlySalary) RNBridge.logViewEvent('SalaryHub_AddMoney_View')
  }, [data])

  function handleEnterSalary() {
    RNBridge.logEvent('SalaryHub_EnterSalary_Click', { evetType: 'Click_Event' })
    // Serves both the welcome button and the pencil beside the monthly label, so they share one
    // dialog and one event.
    entry.open()
  }

  // Gives saveAndTell the request, a way to show its message, and the step that follows. That step
  // reads isOpen.current when it runs, not when the save began, so a screen left in the meantime
  // does not trigger a refresh.
  const saveBankInfo = ({ bankCode, bankName, bankUrl }: Bank) =>
    saveAndTell(
      () => postBankInfo({ bankCode, bankName, bankIconUrl: bankUrl }),
      text => RNBridge.showShortToast(text),
      () => isOpen.current && handleConfirmSalaryCallback(),
    )

  // Opens the picker through run and saves what comes back. A reply without an entry ends here
  // with no save and no message. The empty second handler covers a picker call that fails; it does
  // not cover errors from saveBankInfo, as both are arguments of the same then.
  const handleSelectBank = () =>
    run(() => {
      RNBridge.logClickEvent('SalaryHub_SelectBank_Click')
      return RNBridge.nativeBridge<Bank | undefined>(selectBank())
    }).then(
      reply => reply?.entry && saveBankInfo(reply.entry),
      () => {},
    )

  // Both figures read the same isShown, so one tap on the eye hides or reveals them together. The
  // mask is the same four stars for any amount.
  const figure = (amount: number | undefined, size: number) => (
    <Text numberOfLines={1} style={[styles.figure, { fontSize: px(size) }]}>
      {isShown ? salaryText(amount) : '****'}
    </Text>
  )

  // Called as a plain function, like commonView. Used as a component, it would be a new type on
  // each render, and React would unmount and rebuild its whole content.
  const welcomeView = () => (
    <>
      <Text style={styles.welcome}>Welcome to Salary Hub!</Text>
      <Text style={styles.invitation}>
        Here you can manage your salary income and enjoy exclusive benefits. Just one simple step to get started.
      </Text>
      <VXButton pressedAlpha={0.8} style={[styles.row, styles.pill, styles.violet]} onAction={handleEnterSalary}>
        <IconFont name="add" size={px(16)} color={WHITE} />
        <Text style={styles.pillText}>Enter your salary</Text>
      </VXButton>
    </>
  )

  const commonView = () => (
    <>
      <Flex justifyContent="space-between">
        <VXButton style={styles.row} onAction={() => setIsShown(!isShown)}>
          <Text style={styles.heading}>Salary Overview</Text>
          <IconFont name={isShown ? 'show' : 'hide'} size={px(16)} color={WHITE} />
        </VXButton>
        <VXButton style={styles.row} pressedAlpha={0.6} onAction={() => navigation.navigate('SalaryDetail')}>
          <Text style={styles.details}>Details</Text>
          <IconFont name="ArrowRight" size={px(14)} color={palette.silver} />
        </VXButton>
      </Flex>
      <Flex alignItems="flex-start">
        <Box flex={1} alignItems="flex-start">
          <VXButton style={styles.row} pressedAlpha={0.6} onAction={handleEnterSalary}>
            <Text style={styles.label}>{salaryLabel(month)}</Text>
            <IconFont name="Edit" size={px(12)} color={WHITE} />
          </VXButton>
          {figure(monthlySalary, setFontSize(monthlySalary))}
        </Box>
        <Box alignItems="flex-end" marginLeft="spacingX6">
          <Text style={styles.label}>Annual Salary</Text>
          {figure(annualIncome, 20)}
        </Box>
      </Flex>
      {/* Without a key React would reuse the welcome's button, with its tap guard. */}
      <VXButton
        key="bank"
        pressedAlpha={0.8}
        style={[styles.row, styles.pill, styles.bank]}
        onAction={handleSelectBank}
      >
        {isChooseBank(data) ? (
          <>
            <CachedImageView source={{ uri: data.bankIconUrl }} style={styles.logo} />
            <Text numberOfLines={2} style={styles.pillText}>
              {data.bankName}
            </Text>
            <IconFont name="Exchange" size={px(16)} color={WHITE} />
          </>
        ) : (
          <>
            <IconFont name="add" size={px(16)} color={WHITE} />
            <Text style={styles.pillText}>Select your bank</Text>
          </>
        )}
      </VXButton>
    </>
  )

  // Only an explicit true leads to the figures; an undefined hasSalaryInput still gives the
  // welcome. The dialog sits outside both views, so it survives the switch from one to the other
  // after the first save.
  return (
    <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
      <Box style={[styles.card, styles.panel]}>
        <Box style={styles.picture}>
          <SalaryPicture />
        </Box>
        {data.hasSalaryInput === true ? commonView() : welcomeView()}
      </Box>
      <DepositTip info={data} />
      <SalaryAmountInputModal {...entry.modal} />
    </Box>
  )
}

/**
 * The outer box and the black panel share the card style, so both have rounded, clipped corners.
 * The picture is positioned absolutely and comes first in the panel, so it takes no room and the
 * texts are drawn over it.
 */
const styles = VXStyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden' },
  panel: { height: 180, padding: 16, justifyContent: 'space-between', backgroundColor: '#000000' },
  picture: { position: 'absolute', right: 0, bottom: 0 },
  welcome: mediumFont(20, WHITE),
  invitation: { ...regularFont(14, '#FFFFFF99'), lineHeight: 18 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  heading: mediumFont(16, WHITE),
  details: regularFont(14, palette.silver),
  label: regularFont(12, WHITE),
  figure: { ...numberFont(20, WHITE), maxWidth: '100%', marginTop: 4, lineHeight: 26 },
  pill: { alignSelf: 'flex-start', minHeight: 36, paddingHorizontal: 12, borderRadius: 68 },
  violet: { backgroundColor: palette.purple },
  bank: { maxWidth: '72%', backgroundColor: 'rgba(255,255,255,0.14)' },
  pillText: { ...mediumFont(14, WHITE), flexShrink: 1 },
  logo: { width: 24, height: 24, borderRadius: 12 },
})
