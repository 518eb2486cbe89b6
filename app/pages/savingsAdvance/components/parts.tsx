/*
 * Supplies the small visual pieces that the advance screens share: label and value rows, the
 * dashed collateral frame and its figures, and the card for an existing advance. They hold no
 * state and load nothing; values come in as props, and presses go back out through callbacks. Text
 * colours come from theme tokens, which are resolved to real colours where a plain style needs
 * one.
 */
import { FixedSavingsIcon, TargetSavingsIcon } from 'app/assets/savingsAdvance/pictures'
import { FormCard } from 'app/components/savings'
import { isFastClick, numberFont } from 'app/utils'
import {
  Box,
  type BoxProps,
  type ColorToken,
  Flex,
  Glyph,
  IconFont,
  Modal,
  px,
  Separator,
  Text,
  useTheme,
} from 'design-kit'
import type { ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'
import type { InfoText } from '../constants'
import { formatDate, formatKnownAmount } from '../model'
import type { CollateralPlan } from '../types'

/**
 * The keys are the kind values, so a kind can index this object directly.
 */
export const KIND_ICONS = { FIXED: FixedSavingsIcon, TARGET: TargetSavingsIcon }

interface OpenerProps {
  onPress: () => void
  children: ReactNode
  label?: string
  /** For a separate line of text, which is smaller than a finger. */
  hitSlop?: number
}

/** For an element that opens a page: prevents a second tap from opening it twice. */
export const Opener = ({ onPress, children, label, hitSlop }: OpenerProps) => (
  <TouchableOpacity
    hitSlop={hitSlop}
    accessibilityRole="button"
    accessibilityLabel={label}
    activeOpacity={0.6}
    onPress={() => isFastClick() || onPress()}
  >
    {children}
  </TouchableOpacity>
)

export interface DetailRowProps {
  label: string
  value: string
  /** The texts behind the information icon. */
  info?: InfoText
  valueColor?: ColorToken
  /** Uses the font for amounts. */
  isFigure?: boolean
  /**
   * Draws the arrow only. The row does not become pressable by it; the caller has to wrap it, for
   * instance in `Opener`.
   */
  hasArrow?: boolean
}

/**
 * The value takes the width the label leaves and stays on one line. Long text shrinks to 70
 * percent at most, so a figure of size 14 goes down to about 9.8 before it is cut off. For a
 * figure the token is looked up in `colors`, because `numberFont` builds a style and is given the
 * colour itself.
 */
export function DetailRow({ label, value, info, valueColor = 'colorTextMain', isFigure, hasArrow }: DetailRowProps) {
  const { colors } = useTheme()
  return (
    <Flex gap="spacingX2" minHeight={px(30)}>
      <Text variant="fontT2" color="colorTextNormal">
        {label}
      </Text>
      {info && (
        <IconFont
          name="InformationOutline"
          size={px(16)}
          color={colors.colorTextAssist}
          accessibilityLabel={`About ${label}`}
          onPress={() => Modal.alert({ ...info, okText: 'Confirm', closeable: true })}
        />
      )}
      <Text
        variant="fontT3_M"
        color={valueColor}
        textAlign="right"
        flex={1}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={isFigure && numberFont(px(14), colors[valueColor], 'right')}
      >
        {value}
      </Text>
      {hasArrow && <Glyph name="ArrowRight" size={14} />}
    </Flex>
  )
}

export const Divider = () => <Separator marginVertical="spacingX3" />

export const Tip = ({ children }: { children: string }) => (
  <Text variant="fontT2" color="colorPrimary" lineHeight={px(17)} marginTop="spacingX2">
    {children}
  </Text>
)

/** The frame of a plan that secures an advance. */
export function DashedCard(props: BoxProps) {
  // Two fixed border colours stand in for a token, so the theme has to be checked here. The props
  // are spread last: a caller that passes `style` replaces the whole border, not just part of it.
  const isDark = useTheme().theme === 'dark'
  return (
    <Box
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX4"
      padding="spacingX6"
      overflow="hidden"
      style={{ borderWidth: 1, borderStyle: 'dashed', borderColor: isDark ? '#4A4266' : '#DAD0F7' }}
      {...props}
    />
  )
}

/** Principal and maturity, side by side. */
export function CollateralFigures({ plan }: { plan: CollateralPlan }) {
  // The alignment is a parameter so that the left column hugs the left edge and the right column
  // the right one.
  const figure = (label: string, value: string, alignItems: BoxProps['alignItems']) => (
    <Box gap="spacingX1" alignItems={alignItems}>
      <Text variant="fontT1" color="colorTextAssist">
        {label}
      </Text>
      <Text color="colorTextMain" lineHeight={px(18)} style={numberFont(px(14))}>
        {value}
      </Text>
    </Box>
  )
  return (
    <Flex justifyContent="space-between" marginTop="spacingX5">
      {figure('Principal', formatKnownAmount(plan.principal), 'flex-start')}
      {figure('Maturity Date', formatDate(plan.maturityTime), 'flex-end')}
    </Flex>
  )
}

/** One advance. With `onOpen` a press on its title opens the detail. */
export function AdvanceCard({
  status,
  onOpen,
  children,
}: {
  status: string
  onOpen?: () => void
  children: ReactNode
}) {
  // Built once for both branches, so the arrow appears exactly when the head is wrapped in
  // `Opener`. Only the head is pressable, which leaves buttons among the children to handle their
  // own presses.
  const head = <AdvanceHead status={status} hasArrow={!!onOpen} />
  return (
    <FormCard>
      {onOpen ? (
        <Opener hitSlop={8} onPress={onOpen}>
          {head}
        </Opener>
      ) : (
        head
      )}
      {children}
    </FormCard>
  )
}

export const AdvanceHead = ({ status, hasArrow }: { status: string; hasArrow: boolean }) => (
  <Flex gap="spacingX1" paddingTop="spacingX1" paddingBottom="spacingX4">
    <Text variant="fontT3_M" color="colorTextMain">
      Savings Advance
    </Text>
    {hasArrow && <Glyph name="ArrowRight" />}
    <Text variant="fontT2_M" color="colorPrimary" textAlign="right" flex={1}>
      {status}
    </Text>
  </Flex>
)
