/*
 * Shows the parts of a recovered advance as a timeline in a popup, in the order in which they are
 * passed in. The caller holds the open state and hears of a wish to close through `onClose`. It
 * sums the same list for its own row, so the parts here add up to the amount shown there.
 */
import { AdaptStyleSheet, formatLocalTime, getAmountWithCurrency, numberFont, pxToDp } from 'app/utils'
import { IconFont, Popup, Text, useTheme } from 'design-kit'
import { ScrollView } from 'react-native'
import { TimelineStep } from '../../components/TimelineStep'
import type { AutoDeduction } from '../service'

interface AutoDeductionsProps {
  visible: boolean
  deductions: AutoDeduction[]
  onClose: () => void
}

/** The amounts that Kovalo has taken back. */
export function AutoDeductions({ visible, deductions, onClose }: AutoDeductionsProps) {
  const { colors } = useTheme()
  // A line joins a step to the next one: of three deductions, 0 and 1 have it and 2 does not.
  // Deductions carry no id, so their index is the key.
  return (
    <Popup visible={visible} title="Auto-deduction" titleStyle={styles.title} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.list}>
        {deductions.map(({ deductAmount, createTime }, index) => (
          <TimelineStep
            key={index}
            mark={<IconFont name="checkCircleFilled" size={pxToDp(18)} color={colors.colorSuccess} />}
            line={index < deductions.length - 1 && 'colorSeparateLine'}
          >
            <Text color="colorTextMain" style={styles.amount}>
              {getAmountWithCurrency(deductAmount)}(part)
            </Text>
            <Text variant="fontT2" color="colorTextAssist">
              {formatLocalTime(createTime, 'MMM D, h:mm A')}
            </Text>
          </TimelineStep>
        ))}
      </ScrollView>
    </Popup>
  )
}

const styles = AdaptStyleSheet.create({
  title: { justifyContent: 'center' },
  list: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  amount: numberFont(14),
})
