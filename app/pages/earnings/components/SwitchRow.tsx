/*
 * Draws two groups of buttons, one for the length of the period and one for calendar or chart. It
 * keeps no state: the parent passes the current values in and hears of each press through the two
 * callbacks. Both groups are built from tables that tie a value to its name and its analytics
 * event, so a new option in a group starts with a new entry there.
 */
import { BarsIcon } from 'app/assets/financeTab/pictures'
import RNBridge from 'app/bridge'
import { VXButton, VXStyleSheet } from 'app/components'
import { Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Frame, TypeStyle } from '../model'

const FRAMES = [
  { value: Frame.Day, name: 'Day', event: 'EarningDetails_Day_Click' },
  { value: Frame.Month, name: 'Month', event: 'EarningDetails_Month_Click' },
  { value: Frame.Year, name: 'Year', event: 'EarningDetails_Year_Click' },
]

/**
 * These names don't appear on the screen, as the buttons hold only icons. They are the labels for
 * screen readers, and the React keys.
 */
const STYLES = [
  { value: TypeStyle.Grid, name: 'Calendar', event: 'EarningDetails_Calendar_Click' },
  { value: TypeStyle.Chart, name: 'Chart', event: 'EarningDetails_Chart_Click' },
]

/**
 * The parent must pass the new value back after a callback, or the highlight stays on the old
 * option.
 */
interface SwitchRowProps {
  frame: Frame
  typeStyle: TypeStyle
  onFrame: (frame: Frame) => void
  onStyle: (style: TypeStyle) => void
}

export function SwitchRow({ frame, typeStyle, onFrame, onStyle }: SwitchRowProps) {
  const { colors } = useTheme()
  return (
    <Flex style={styles.row}>
      <Flex flex={1} backgroundColor="colorBackgroundGray" style={styles.pill}>
        {FRAMES.map(({ value, name, event }) => (
          <VXButton
            key={name}
            hitExpand={0}
            style={[styles.option, styles.wide, value === frame && styles.chosen]}
            onAction={() => {
              // The callback also runs for the option that is already chosen, so the parent has to
              // cope with an unchanged value.
              onFrame(value)
              RNBridge.logEvent(event)
            }}
          >
            <Text variant="fontT2" color={value === frame ? 'colorPrimary' : 'colorTextMain'}>
              {name}
            </Text>
          </VXButton>
        ))}
      </Flex>
      <Flex backgroundColor="colorBackgroundGray" marginLeft="spacingX8" style={styles.pill}>
        {STYLES.map(({ value, name, event }) => {
          // The icons take a colour value, whereas Text takes the name of a theme colour. That is
          // why this group looks its colours up in the theme.
          const color = value === typeStyle ? colors.colorPrimary : colors.colorTextAssist
          return (
            <VXButton
              key={name}
              accessibilityLabel={name}
              hitExpand={0}
              pressedAlpha={0.8}
              style={[styles.option, styles.narrow, value === typeStyle && styles.chosen]}
              onAction={() => {
                onStyle(value)
                RNBridge.logEvent(event)
              }}
            >
              {value === TypeStyle.Grid ? (
                <IconFont name="Calendar" size={px(16)} color={color} />
              ) : (
                <BarsIcon size={16} color={color} />
              )}
            </VXButton>
          )
        })}
      </Flex>
    </Flex>
  )
}

/**
 * A pill of 32 with a padding of 1 leaves 30 for an option. Each radius is half of its height,
 * which makes the ends round, so height and radius have to change together.
 */
const styles = VXStyleSheet.create({
  row: { marginHorizontal: 16, marginTop: 10 },
  pill: { height: 32, borderRadius: 16, padding: 1 },
  option: { height: 30, borderRadius: 15, alignItems: 'center' },
  wide: { flex: 1 },
  narrow: { width: 38 },
  chosen: { backgroundColor: '#fff' },
})
