/*
 * Shows a period's name between two arrows that report a step to the parent. It keeps no period
 * itself: the parent moves it in `onStep` and passes back the new name and limits.
 */
import { Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { VXButton, VXStyleSheet } from '../vx'

interface PeriodHeaderProps {
  children: ReactNode
  /** Gets -1 or 1. */
  onStep?: (step: number) => void
  /**
   * Missing counts as false, so the arrow is disabled; the same holds for `canGoOn`.
   */
  canGoBack?: boolean
  canGoOn?: boolean
  /** An arrow at its limit is not greyed. */
  keepsLook?: boolean
}

/** The least time between two requests that an arrow starts, in ms. */
const ARROW_GUARD = 1200

/** The name of the shown period between two arrows. */
export function PeriodHeader({ children, onStep, canGoBack, canGoOn, keepsLook }: PeriodHeaderProps) {
  const { colors, theme } = useTheme()
  // Both arrows use the icon that points right, and a negative step turns its button by 180
  // degrees. `keepsLook` changes only the icon's colour: an arrow at its limit stays disabled.
  const arrow = (step: number, isOpen?: boolean) => (
    <VXButton
      accessibilityLabel={step < 0 ? 'Earlier' : 'Later'}
      disabled={!isOpen}
      waitInterval={ARROW_GUARD}
      hitExpand={px(24)}
      pressedAlpha={0.8}
      onAction={() => onStep?.(step)}
      style={[
        styles.arrow,
        step < 0 && styles.turned,
        { backgroundColor: theme === 'dark' ? colors.whiteBg : colors.colorBackgroundGray },
      ]}
    >
      <IconFont
        name="right"
        size={px(18)}
        color={colors[isOpen || keepsLook ? 'colorTextNormal' : 'colorTextDisable']}
      />
    </VXButton>
  )
  return (
    <Flex style={styles.row}>
      {arrow(-1, canGoBack)}
      <Text variant="fontT3" color="colorTextMain" textAlign="center" flex={1}>
        {children}
      </Text>
      {arrow(1, canGoOn)}
    </Flex>
  )
}

const styles = VXStyleSheet.create({
  row: { marginHorizontal: 16, marginTop: 16 },
  arrow: { width: 24, height: 24, borderRadius: 12, alignItems: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
})
