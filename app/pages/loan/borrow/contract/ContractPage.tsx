/*
 * Renders loan agreements and mandates as numbered clauses filled with a loan's figures.
 * `LoanDocument` gets the data and its loading state from `useData`, `ContractDocument` lays the
 * wording out, and `Paper` decides whether a failure view, a loader or the document appears.
 * `LoanContractPage` puts an agreement and the mandate side by side in tabs. The texts come from a
 * `Wording`, so another document needs a wording and no new layout.
 */
import type { Navigation } from 'app/bridge'
import { LoadFailed, Tabs } from 'app/components'
import { CONTACTS } from 'app/constants/contacts'
import type { Load } from 'app/request'
import { AdaptStyleSheet, mediumFont, unlessFastClick } from 'app/utils'
import { Box, Loading, px, Text, useTheme } from 'design-kit'
import type { ComponentType, ReactNode } from 'react'
import { Linking, ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AGREEMENT_TAB_TITLES } from '../agreements'
import type { Contract } from './service'
import { Table } from './Table'
import { type ContractParams, useData } from './useContract'
import { MANDATE, SAMPLE_NOTE, SCHEDULE_COLUMNS, scheduleOf, type Wording } from './wording'

export interface ContractScreenProps {
  navigation: Navigation
  route: { params?: ContractParams & { tab?: number | string } }
}

/**
 * Just the state and the retry, so `Paper` can serve a load of whatever data.
 */
type ContractLoad = Pick<Load<unknown>, 'isLoading' | 'hasFailed' | 'reload'>

/** The page of a document: a loader, a failure view, or the document. */
export function Paper({ load, children }: { load: ContractLoad; children: ReactNode }) {
  const { colors } = useTheme()
  // Both hooks run before the first return, because React needs the same hooks in every render.
  const { bottom } = useSafeAreaInsets()
  // Failure is tested first, so it is shown even if the load is still marked as loading.
  if (load.hasFailed) return <LoadFailed onRetry={load.reload} />
  if (!load.isLoading) {
    // The bottom inset is added to the padding, which lets the last lines scroll clear of the
    // system's bar.
    return (
      <ScrollView contentContainerStyle={[styles.paper, { paddingBottom: px(24) + bottom }]}>
        {!!SAMPLE_NOTE && (
          <Text variant="fontT2" color="colorError" marginBottom="spacingX8" textAlign="center">
            {SAMPLE_NOTE}
          </Text>
        )}
        {children}
      </ScrollView>
    )
  }
  return (
    <Box alignItems="center" marginTop="spacingX24">
      <Loading color={colors.colorTextAssist} />
    </Box>
  )
}

interface DocumentProps {
  wording: Wording
  data: Contract
  load: ContractLoad
  /**
   * Handed to the wording's clauses as it is, null included.
   */
  largeLoanTerm?: number | string | null
}

/** A document with a loan's figures. Unknown figures stay blank. */
export function ContractDocument({ wording, data, load, largeLoanTerm }: DocumentProps) {
  const email = CONTACTS.LOAN_EMAIL
  // Opening the link rejects when the phone has no app for mail; the tap then does nothing.
  const writeToLender = () => void Linking.openURL(`mailto:${email}`).catch(() => {})
  // The children are built before `Paper` picks a view, so `clauses` and `scheduleOf` also run
  // while the data is loading or has failed, and must cope with unknown figures. Headings serve as
  // keys and have to be unique within a wording.
  return (
    <Paper load={load}>
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" textAlign="center">
        {wording.title}
      </Text>
      {wording.clauses(data, largeLoanTerm).map(([heading, text], index) => (
        <Box key={heading}>
          <Text color="colorTextMain" style={styles.heading}>
            {index + 1}. {heading}
          </Text>
          <Text color="colorTextNormal" style={styles.text}>
            {text}
          </Text>
        </Box>
      ))}
      {wording.hasSchedule && <Table isNumbered colNames={SCHEDULE_COLUMNS} data={scheduleOf(data)} />}
      {wording.hasEmail && !!email && (
        <Text color="colorTextNormal" marginTop="spacingX8" style={styles.text}>
          For questions and complaints write to{' '}
          <Text accessibilityRole="link" color="colorLink" onPress={unlessFastClick(writeToLender)}>
            {email}
          </Text>
          .
        </Text>
      )}
    </Paper>
  )
}

/** A document about the loan in the route parameters. */
export const LoanDocument = ({ wording }: { wording: Wording }) => <ContractDocument wording={wording} {...useData()} />

/**
 * Defined outside the page so that its identity stays the same. A component created during a
 * render would be mounted anew each time and lose its state.
 */
const DirectDebitMandate = () => <LoanDocument wording={MANDATE} />

/** Two tabs: an agreement, and the mandate. */
export function LoanContractPage(props: { navigation: Navigation; agreement: ComponentType; index?: number }) {
  // The titles are taken by position, so reordering `AGREEMENT_TAB_TITLES` would put them on the
  // wrong documents.
  const [agreementTitle, mandateTitle] = AGREEMENT_TAB_TITLES
  const tabs = [
    { label: agreementTitle, component: props.agreement },
    { label: mandateTitle, component: DirectDebitMandate },
  ]
  return <Tabs tabs={tabs} navigation={props.navigation} index={props.index} />
}

const styles = AdaptStyleSheet.create({
  paper: { padding: 16 },
  heading: { ...mediumFont(14), marginTop: 16, marginBottom: 4 },
  text: { fontSize: 13, lineHeight: 20 },
})
