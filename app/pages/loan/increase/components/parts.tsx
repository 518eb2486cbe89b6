import { Card } from 'app/components'
import { wholeNaira } from 'app/utils'
import { Box, type ColorToken, Flex, type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'
import type { ComponentProps, ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'
import { useLoanAccent } from '../../components/LoanButton'
import { PlainPage } from '../../creditNodes'
import { withOpacity } from '../model'

type PageProps = ComponentProps<typeof PlainPage>

/** A page for white cards. */
export function GreyPage(props: PageProps) {
  const { colors } = useTheme()
  return <PlainPage ground={colors.colorBackgroundGray} {...props} />
}

/** A page with a glow in the loan's colour at the top. */
export function GlowingPage(props: PageProps) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const glow = { colors: [withOpacity(accent, 0.22), withOpacity(accent, 0)], locations: [0, 0.45] }
  return (
    <Box flex={1} style={{ backgroundColor: colors.colorBackgroundGray }}>
      <PlainPage linearGradient={glow} {...props} />
    </Box>
  )
}

/** The tasks that raise a limit. */
export const TaskCard = ({ children, ...card }: ComponentProps<typeof Card> & { children: ReactNode[] }) => (
  <Card gap="spacingX6" {...card}>
    {children}
    {children.length === 0 && (
      <Text variant="fontT2" color="colorTextAssist">
        There are no tasks for you right now.
      </Text>
    )}
  </Card>
)

/** A link at the right end of the bar. */
export const BarLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress}>
    <Text variant="fontT3" color="colorTextMain">
      {title}
    </Text>
  </TouchableOpacity>
)

/** Shown at the right end of a task that can be done now. */
export function TaskPill({ title }: { title?: string }) {
  const accent = useLoanAccent()
  return (
    <Box borderWidth={1} borderRadius="borderRadiusX8" minWidth={px(60)} style={{ borderColor: accent }}>
      <Text
        variant="fontT2_M"
        textAlign="center"
        margin="spacingX2"
        marginHorizontal="spacingX5"
        style={{ color: accent }}
      >
        {title}
      </Text>
    </Box>
  )
}

export interface LabelProps {
  text?: string
  icon?: GlyphName
  color: ColorToken
  /** Without it the label is outlined. */
  ground?: ColorToken
}

export function Label({ text, icon, color, ground }: LabelProps) {
  const { colors } = useTheme()
  if (!text) return null
  return (
    <Flex
      alignSelf="flex-start"
      gap="spacingX2"
      paddingHorizontal="spacingX3"
      paddingVertical="spacingX0_5"
      borderRadius="borderRadiusX2"
      {...(ground ? { backgroundColor: ground } : { borderWidth: 1, borderColor: color })}
    >
      {icon && <IconFont name={icon} size={px(14)} color={colors[color]} />}
      <Text variant={icon ? 'fontT2' : 'fontT1'} color={color} flexShrink={1}>
        {text}
      </Text>
    </Flex>
  )
}

/** For a limit that may be missing in the reply. */
export const limitText = (amount?: number) => (amount === undefined ? '--' : wholeNaira(amount))
