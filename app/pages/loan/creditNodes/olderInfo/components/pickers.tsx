/*
 * Sheets in which the member picks the answers of the personal-information form: a loan request on
 * three pages, work status and income as pairs with an optional second page, and a language. Each
 * gathers the choice in its own state and hands it to the parent only on the last confirmation,
 * then closes. `usePair` holds the paging that the work and income sheets share. A prop from the
 * parent shows the first three; the language sheet opens by a call on its ref.
 */
import { Box, px, Text } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import type { ConfigOption } from '../../../api/applicantService'
import { useLoanAccent } from '../../../components/LoanButton'
import { PaydayGrid } from '../../../components/PaydayGrid'
import { LoanSheet, RadioRows, RadioSheet } from '../../../components/RadioSheet'
import { BORROW_OPTIONS, INCOME_OPTIONS, INTENTION_DATA, NEED_OPTIONS } from '../../options'
import { OCCUPATION_GROUPS, WORK_DATA } from '../constants'

/** Each picker keeps its selection while its screen is mounted. */
interface PickerProps<Answer> {
  showContent: boolean
  onClose: () => void
  onChangeValue: (answer: Answer) => void
}

const namesOf = (table: { name: string }[]) => table.map(({ name }) => name)

/**
 * The pages in the order they are asked. `as const` keeps the field names as literals, from which
 * `LoanRequest` takes its keys.
 */
const REQUEST_PAGES = [
  { field: 'loanAmount', title: 'Desired Amount', options: namesOf(NEED_OPTIONS) },
  { field: 'loanPeriod', title: 'Desired Loan Period', options: namesOf(BORROW_OPTIONS) },
  { field: 'loanIntention', title: 'Loan Usage', options: namesOf(INTENTION_DATA) },
] as const

type LoanRequest = Record<(typeof REQUEST_PAGES)[number]['field'], string>

export function LoanRequestPopup({ showContent, onClose, onChangeValue }: PickerProps<LoanRequest>) {
  const [page, setPage] = useState(0)
  const [request, setRequest] = useState<LoanRequest>({ loanIntention: '', loanAmount: '', loanPeriod: '' })
  const { field, title, options } = REQUEST_PAGES[page] ?? REQUEST_PAGES[0]

  function confirm() {
    // The modulo leads from the last page back to the first (2 + 1 gives 0), so the sheet starts
    // there when it opens again. `page` still holds the old number in this call, which is why the
    // next line can test it after the update.
    setPage((page + 1) % REQUEST_PAGES.length)
    if (page < REQUEST_PAGES.length - 1) return
    onChangeValue(request)
    onClose()
  }
  return (
    <RadioSheet
      {...{ title, options, onClose }}
      visible={showContent}
      value={request[field]}
      canConfirm={!!request[field]}
      onMark={choice => setRequest({ ...request, [field]: choice })}
      onBack={page > 0 ? () => setPage(page - 1) : undefined}
      onConfirm={confirm}
    />
  )
}

type Pair = [string, string]

/** A choice that may open a second one on its own page. Changing the first choice removes the second. */
function usePair({ onClose, onChangeValue }: PickerProps<Pair>, hasSecond: (first: string) => boolean) {
  // An empty string means not chosen. The second stays empty if the first calls for none, as in
  // ['Freelancer', ''].
  const [pair, setPair] = useState<Pair>(['', ''])
  const [isSecondPage, setIsSecondPage] = useState(false)
  const [first, second] = pair
  return {
    first,
    second,
    isSecondPage,
    toFirstPage: () => setIsSecondPage(false),
    markFirst: (choice: string) => setPair([choice, '']),
    markSecond: (choice: string) => setPair([first, choice]),
    sheet: {
      canConfirm: !!(isSecondPage ? second : first),
      onBack: isSecondPage ? () => setIsSecondPage(false) : undefined,
      onConfirm() {
        // On Job leads to the second page and reports nothing yet. Freelancer, or a confirmation
        // on the second page, gives false, which both resets the page for the next opening and
        // lets the pair go out.
        const goesOn = !isSecondPage && hasSecond(first)
        setIsSecondPage(goesOn)
        if (goesOn) return
        onChangeValue(pair)
        onClose()
      },
    },
  }
}

/**
 * Groups without occupations add nothing here. Others comes last because # closes the list of
 * titles.
 */
const OCCUPATIONS = OCCUPATION_GROUPS.flatMap(({ data }) => data.map(({ content }) => content))

/**
 * The letter stands only beside the first occupation of its group: Architect gets A, Artist gets
 * none. The width is fixed for the empty text too, which keeps the rows aligned.
 */
const GroupTitle = ({ occupation }: { occupation: string }) => (
  <Text variant="fontT3" style={{ width: px(30), color: 'rgb(153,153,153)' }}>
    {OCCUPATION_GROUPS.find(({ data }) => data[0]?.content === occupation)?.title}
  </Text>
)

/** Returns the status and the occupation. */
export function WorkStatusPopup(props: PickerProps<Pair>) {
  const pair = usePair(props, status => WORK_DATA.some(({ name, item }) => item && name === status))
  return (
    <LoanSheet
      {...pair.sheet}
      title={pair.isSecondPage ? 'Your Occupation' : 'Work Status'}
      visible={props.showContent}
      maxHeight={307}
      onClose={props.onClose}
    >
      {pair.isSecondPage ? (
        <RadioRows
          options={OCCUPATIONS}
          value={pair.second}
          onMark={pair.markSecond}
          renderLead={occupation => <GroupTitle occupation={occupation} />}
        />
      ) : (
        <RadioRows options={namesOf(WORK_DATA)} value={pair.first} onMark={pair.markFirst} />
      )}
    </LoanSheet>
  )
}

/** Returns the range and the payday. If `type` is not "multiple", it only asks for the range. */
export function IncomePopup({ type = 'multiple', ...props }: PickerProps<Pair> & { type?: string }) {
  const color = useLoanAccent()
  // With another `type`, confirming the first page reports the range with '' as the payday.
  const pair = usePair(props, () => type === 'multiple')
  // Closing on the payday page would otherwise leave the sheet there for the next opening. The
  // choices are kept. A confirmation does not pass through here, as `usePair` resets the page
  // itself.
  const close = () => {
    pair.toFirstPage()
    props.onClose()
  }
  return (
    <LoanSheet
      {...pair.sheet}
      title={pair.isSecondPage ? 'Payday' : 'Monthly Income Range'}
      confirmButtonText={pair.isSecondPage ? 'Confirm' : 'Next'}
      visible={props.showContent}
      onClose={close}
    >
      {pair.isSecondPage ? (
        <PaydayGrid day={pair.second} lead="You receive your salary on every" onChange={pair.markSecond} />
      ) : (
        <>
          <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX4" padding="spacingX6">
            <Text variant="fontT2" style={{ color }}>
              Please select the amount of money you receive in an average month after tax and any other deductions
            </Text>
          </Box>
          <RadioRows options={namesOf(INCOME_OPTIONS)} value={pair.first} onMark={pair.markFirst} />
        </>
      )}
    </LoanSheet>
  )
}

type Language = ConfigOption['keyValue']

export interface LanguageHandle {
  show(current?: Language | null): void
}

interface LanguagePopupProps {
  cRef: Ref<LanguageHandle>
  options: ConfigOption[]
  onChangeValue: (language: Language) => void
}

export function LanguagePopup({ cRef, options, onChangeValue }: LanguagePopupProps) {
  // `show` replaces the value at each opening, so a mark that was not confirmed does not come
  // back.
  const [sheet, setSheet] = useState<{ visible: boolean; value?: Language | null }>({ visible: false })
  const hide = () => setSheet({ ...sheet, visible: false })
  useImperativeHandle(cRef, () => ({ show: value => setSheet({ visible: true, value }) }))
  return (
    <RadioSheet<Language>
      {...sheet}
      title="Preferred Language"
      confirmButtonText="Next"
      options={options.map(({ keyValue, keyText }) => ({ value: keyValue, label: keyText }))}
      canConfirm={sheet.value != null}
      onMark={value => setSheet({ ...sheet, value })}
      onClose={hide}
      onConfirm={() => {
        if (sheet.value) onChangeValue(sheet.value)
        hide()
      }}
    />
  )
}
