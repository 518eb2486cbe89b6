/*
 * Shows amounts and rates together with their titles. `FundFigureCard` is the content that
 * `explainFigure` puts into a dialog; `TitledFigure` and `HeadAmount` are for the page itself, the
 * first with an optional mark that can open such an explanation. All texts arrive formatted, so
 * nothing here rounds, converts or masks a number.
 */
import { InfoMark } from 'app/components/savings'
import { boldFont, numberFont } from 'app/utils'
import { Box, Flex, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

interface FundFigureCardProps {
  title: string
  content: string
  /**
   * Left out if it is missing or consists of blanks.
   */
  contentAddition?: string
  additionstyle?: StyleProp<TextStyle>
  remark?: string
}

/** The body of a dialog that explains a figure. */
export const FundFigureCard = ({ title, content, contentAddition, additionstyle, remark }: FundFigureCardProps) => (
  <Box alignItems="center" gap="spacingX4">
    <Text color="colorTextMain" style={boldFont(px(14))}>
      {title}
    </Text>
    <Text color="colorTextMain" style={boldFont(px(28))}>
      {content}
    </Text>
    {!!contentAddition?.trim() && (
      <Text variant="fontT3" color="colorLink" style={additionstyle}>
        {contentAddition}
      </Text>
    )}
    <Text variant="fontT3" color="colorTextNormal" textAlign="center">
      {remark}
    </Text>
  </Box>
)

/**
 * Can be called from a press handler, without rendering anything in the page. `void` drops what
 * `Modal.alert` returns, so callers get no handle on the dialog.
 */
export const explainFigure = (card: FundFigureCardProps) => void Modal.alert({ content: <FundFigureCard {...card} /> })

interface TitledFigureProps {
  title: string
  text: string
  /**
   * A colour value, not a design token, since it goes into the font style. The theme's main text
   * colour stands in if it is missing.
   */
  color?: string
  /** The font size, in the phone's units. */
  fs?: number
  align?: 'flex-start' | 'center' | 'flex-end'
  /**
   * The info mark shows only if this is set.
   */
  onInfo?: () => void
  /** Beside the figure. */
  children?: ReactNode
}

/** A figure under its title. */
export function TitledFigure({
  title,
  text,
  color,
  fs = px(14),
  align = 'flex-start',
  onInfo,
  children,
}: TitledFigureProps) {
  const { colors } = useTheme()
  return (
    <Box alignItems={align} gap="spacingX3" flexShrink={1}>
      <Flex gap="spacingX2">
        <Text variant="fontT2" color="colorTextNormal">
          {title}
        </Text>
        {onInfo && <InfoMark label={title} onPress={onInfo} />}
      </Flex>
      <Flex alignItems="baseline" gap="spacingX2">
        <Text numberOfLines={1} adjustsFontSizeToFit style={numberFont(fs, color ?? colors.colorTextMain)}>
          {text}
        </Text>
        {children}
      </Flex>
    </Box>
  )
}

interface HeadAmountProps {
  title: string
  /**
   * Shown as it is whether the eye is open or not. The caller has to pass the masked text while
   * amounts are hidden.
   */
  text: string
  /**
   * Owned by the caller: it selects the icon and its spoken label, and a press merely calls
   * `onToggle`. The label names what the press will do, so an open eye reads "Hide amounts".
   */
  isOpenEye: boolean
  onToggle: () => void
}

/** The large amount of a card, with the switch that hides amounts. */
export function HeadAmount({ title, text, isOpenEye, onToggle }: HeadAmountProps) {
  const { colors } = useTheme()
  return (
    <Box gap="spacingX2">
      <Flex gap="spacingX3">
        <Text variant="fontT2" color="colorTextNormal">
          {title}
        </Text>
        <IconFont
          name={isOpenEye ? 'show' : 'hide'}
          size={px(16)}
          color={colors.colorTextNormal}
          accessibilityLabel={isOpenEye ? 'Hide amounts' : 'Show amounts'}
          onPress={onToggle}
        />
      </Flex>
      <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(28))}>
        {text}
      </Text>
    </Box>
  )
}
