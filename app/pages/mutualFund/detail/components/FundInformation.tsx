/*
 * Lists a fund's fixed facts in one card: rows of title and value, a ring chart of what the fund
 * holds, and two longer texts. `TextValueItem` is the common row; it also serves as a bare
 * heading, both for the chart and inside `Paragraph`. `FundInformation` maps the record onto these
 * parts and holds no state, so a record that is still empty gives the titles without values.
 */
import { FormCard, InfoMark, SectionTitle } from 'app/components/savings'
import { numToCents } from 'app/utils'
import { Box, Modal, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { compositionColor } from '../../charts/circleModel'
import { MFFundCircleView } from '../../charts/MFFundCircleView'
import type { FundRecord } from '../../service'

interface TextValueItemProps {
  title: string
  titleStyle?: StyleProp<TextStyle>
  /** Hidden if it is an empty text or 0. */
  value?: string | number
  valueStyle?: StyleProp<TextStyle>
  /** Right after the title. */
  leftView?: ReactNode
  /**
   * Draws a separator below the row. The heading of the composition goes without one, so nothing
   * divides it from its chart.
   */
  showLine?: boolean
  /** Lets the row take a press. */
  localRightRequire?: boolean
  /**
   * Has no effect unless `localRightRequire` is set too; otherwise the row gets no press handler.
   */
  itemCallback?: () => void
}

export function TextValueItem(props: TextValueItemProps) {
  const { title, titleStyle, value, valueStyle, leftView, showLine, localRightRequire, itemCallback } = props
  const { colors } = useTheme()
  // A row that takes no press is not one accessible element, so its parts, such as an info mark in
  // `leftView`, can still be reached one by one. The value takes all the remaining width and is
  // aligned right, which keeps the title and `leftView` together on the left.
  return (
    <Pressable
      accessible={!!localRightRequire}
      accessibilityRole="button"
      onPress={localRightRequire ? itemCallback : undefined}
      style={[styles.row, showLine && { borderBottomWidth: 1, borderColor: colors.colorSeparateLine }]}
    >
      <Text variant="fontT3" color="colorTextNormal" style={titleStyle}>
        {title}
      </Text>
      {leftView}
      {!!value && (
        <Text
          variant="fontT3"
          color="colorTextMain"
          textAlign="right"
          flex={1}
          marginLeft="spacingX4"
          style={valueStyle}
        >
          {value}
        </Text>
      )}
    </Pressable>
  )
}

/**
 * The row gets no value here, so it shows just the title, with the text below it over the full
 * width.
 */
const Paragraph = ({ title, text }: { title: string; text?: string }) => (
  <Box borderTopWidth={1} borderColor="colorSeparateLine" marginTop="spacingX6">
    <TextValueItem title={title} />
    <Text variant="fontT2" color="colorTextNormal" lineHeight={px(18)}>
      {text}
    </Text>
  </Box>
)

export function FundInformation({ item }: { item: FundRecord }) {
  // The description is renamed to `content` because that is the option `Modal.alert` takes. If it
  // is missing, a press on the info mark opens nothing.
  const { managementFeeRate, minHoldingPeriodDesc: content, composition = [] } = item
  // The fee is formatted only if there is a rate; a missing one or 0 goes through unchanged and
  // the row hides it, where a template string would always leave at least a "%". Each share's
  // colour comes from its position in `composition`, so reordering the list recolours the chart.
  return (
    <FormCard>
      <SectionTitle>Fund Detail</SectionTitle>
      <TextValueItem showLine title="Size" value={item.fundSize} />
      <TextValueItem showLine title="Trustee" value={item.fundTrustee} />
      <TextValueItem showLine title="Custodian" value={item.fundCustodian} />
      <TextValueItem
        showLine
        title="Minimum Holding Period"
        value={item.minHoldingPeriod}
        leftView={<InfoMark label="Minimum Holding Period" onPress={() => content && Modal.alert({ content })} />}
      />
      <TextValueItem showLine title="Management Fee" value={managementFeeRate && `${numToCents(managementFeeRate)}%`} />
      <TextValueItem title="Fund Composition" />
      <MFFundCircleView
        width={290}
        infos={composition.map((share, index) => ({ ...share, color: compositionColor(index) }))}
      />
      <Paragraph title="TERMS OF USE" text={item.termsOfUser} />
      <Paragraph title="SUITABILITY" text={item.suitability} />
    </FormCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(4), paddingVertical: px(12) },
})
