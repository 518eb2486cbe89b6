/*
 * Holds the controls with which the expectation pages ask their questions: tiles, a field that
 * opens a sheet, two dialogs and the list of outside apps. The choice controls keep no answer of
 * their own; they show the index or label they are given and report a new one through onChange, so
 * the page's draft stays the single source. The dialogs are opened from outside through a ref, and
 * the payday dialog holds its pick until it is confirmed.
 */
import { CachedImageView, Grid } from 'app/components'
import { formatLocalTime } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { useRef, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { type LoanUsage, LoanUsageDialog, type LoanUsageDialogHandle } from '../../../components/LoanUsageDialog'
import { PaydayGrid } from '../../../components/PaydayGrid'
import { ErrorLine } from '../../../components/parts'
import { LoanSheet } from '../../../components/RadioSheet'
import { useTileStyle, useTint } from '../../../components/tiles'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import { FieldTitle, Tiles } from '../../../creditNodes/personalInfo'
import { Accent, Hint, SelectField } from '../../components/fields'
import type { OutsideApp } from '../../service'

/**
 * An index of -1 stands for no choice. The error may be false, so that callers can write a
 * condition followed by && and the text.
 */
interface Choice {
  title: string
  index: number
  error?: string | false
}

/**
 * Tiles works with labels while the page stores indexes, so this translates both ways. Labels must
 * differ from each other, or indexOf would report the first of two equal ones. Three labels, as
 * for the loan period, stand in three columns; the four amounts stand in two.
 */
export function TileChoice(
  props: Choice & { labels: string[]; areWords?: boolean; onChange: (index: number) => void },
) {
  const { title, labels, index, error, areWords, onChange } = props
  return (
    <Box>
      <Tiles
        title={title}
        options={labels}
        value={labels[index]}
        columns={labels.length === 3 ? 3 : 2}
        areWords={areWords}
        onChange={label => onChange(labels.indexOf(label))}
      />
      <ErrorLine text={error} />
    </Box>
  )
}

/**
 * The label is what the field shows; the index tells the sheet which row was chosen last. Both are
 * reported together so that they stay in step.
 */
interface SheetChoiceProps extends Choice {
  list: LoanUsage[]
  value: string | null
  onChange: (label: string, index: number) => void
}

/**
 * The sheet may report nothing, and then the answer stays. The new index is found by object
 * identity, so it relies on the sheet handing back an entry of this very list; a copy would give
 * -1.
 */
export function SheetChoice({ title, list, value, index, error, onChange }: SheetChoiceProps) {
  const sheet = useRef<LoanUsageDialogHandle>(null)
  return (
    <Box>
      <SelectField
        label={title}
        value={value}
        error={error}
        onPress={() => sheet.current?.show({ dataSource: list, lastIndex: index })}
      />
      <LoanUsageDialog
        ref={sheet}
        title={title}
        onLoanUsageSelect={chosen => chosen && onChange(chosen.usage, list.indexOf(chosen))}
      />
    </Box>
  )
}

/** Keeps its last selection when it closes. */
export function ExpectedRepaymentDateDialog(props: { ref: DialogRef; onExpectRepayDateSelect: (day: string) => void }) {
  const { ref, onExpectRepayDateSelect } = props
  const { visible, hide } = useDialog(ref)
  // Starts empty, which keeps the confirm button disabled until a day is picked. Closing the sheet
  // does not report the day, so the page's answer stays as it was.
  const [day, setDay] = useState('')
  return (
    <LoanSheet
      title="Expected Repayment Date"
      visible={visible}
      canConfirm={!!day}
      onClose={hide}
      onConfirm={() => {
        hide()
        onExpectRepayDateSelect(day)
      }}
    >
      <PaydayGrid day={day} lead="You pay your salary on every" onChange={setDay} />
    </LoanSheet>
  )
}

/**
 * Purely informative: confirming and closing both just hide it.
 */
export function HowToRepayDialog({ ref }: { ref: DialogRef }) {
  const { visible, hide } = useDialog(ref)
  const backgroundColor = useTint()
  // Draws the tinted badge above each method's text.
  const label = (text: string) => (
    <Box alignSelf="flex-start" borderRadius="borderRadiusX2" marginVertical="spacingX4" style={{ backgroundColor }}>
      <Accent variant="fontT2_M" paddingHorizontal="spacingX4" paddingVertical="spacingX1">
        {text}
      </Accent>
    </Box>
  )
  return (
    <LoanSheet title="How to Repay" visible={visible} confirmButtonText="Ok" onClose={hide} onConfirm={hide}>
      {label('Method 1')}
      <Text variant="fontT3" color="colorTextNormal" marginBottom="spacingX4">
        Proactive repayment, with individuals voluntarily repaying through the app at any time after borrowing
      </Text>
      {label('Method 2')}
      <Text variant="fontT3" color="colorTextNormal">
        Withholding repayment, The repayment date will be automatically deducted from the{' '}
        <Text variant="fontT3_M" color="colorTextMain">
          Kovalo Balance/Tillora/Bank card
        </Text>
      </Text>
    </LoanSheet>
  )
}

/** A second tap on the selected app deselects it. */
export function OutsideApps(props: { apps: OutsideApp[]; index: number; onChange: (index: number) => void }) {
  const { apps, index, onChange } = props
  const tileStyle = useTileStyle()
  // Hides the title as well, so an applicant without apps to link sees no empty section.
  if (apps.length === 0) return null
  // With index 1, tapping tile 1 reports -1 and tapping tile 0 reports 0. An app that is not valid
  // is dimmed and cannot be pressed, and it shows when to try again if a date is given. Names
  // serve as keys and so must be unique in the list.
  return (
    <Box>
      <FieldTitle>Link an app you use (Optional)</FieldTitle>
      <Grid columns={2} spacing={12}>
        {apps.map(({ appName, appLogoImgUrl, ifValid, effectiveDate }, at) => (
          <TouchableOpacity
            key={appName}
            accessibilityRole="radio"
            aria-checked={at === index}
            activeOpacity={0.6}
            disabled={!ifValid}
            style={[tileStyle(at === index), { minHeight: px(80), justifyContent: 'center', padding: px(12) }]}
            onPress={() => onChange(at === index ? -1 : at)}
          >
            <Flex gap="spacingX4">
              <CachedImageView
                source={{ uri: appLogoImgUrl }}
                style={{ width: px(24), height: px(24), borderRadius: px(6), opacity: ifValid ? 1 : 0.5 }}
              />
              <Text variant="fontT3_M" color={ifValid ? 'colorTextMain' : 'colorTextDisabled'} flexShrink={1}>
                {appName}
              </Text>
            </Flex>
            {!ifValid && !!effectiveDate && (
              <Hint variant="fontT1" marginTop="spacingX2">
                Please try again after {formatLocalTime(effectiveDate, 'DD MMM, YYYY')}
              </Hint>
            )}
          </TouchableOpacity>
        ))}
      </Grid>
    </Box>
  )
}
