import { LabelRow } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import Check from 'lucide-react-native/icons/check'
import Cross from 'lucide-react-native/icons/x'
import type { ComponentType, ReactNode } from 'react'
import { Verdict } from '../../creditNodes'

export type Icon = ComponentType<{ size?: number; color?: string; strokeWidth?: number }>

/** An icon on a pale disc. It has the loan's colour unless `color` is set. `size` is in design units. */
export function Emblem({ Icon, size = 64, color }: { Icon: Icon; size?: number; color?: string }) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  const ink = color ?? primaryColor
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      alignSelf="center"
      style={{ width: px(size), height: px(size), borderRadius: px(size / 2), backgroundColor: `${ink}1F` }}
    >
      <Icon size={px(size * 0.56)} strokeWidth={size > 90 ? 1.3 : 1.8} color={ink} />
    </Box>
  )
}

/** One point of a list: an icon, a title, and a line about it. */
export function Point(props: { Icon: Icon; size?: number; title: string; text: string; badge?: ReactNode }) {
  const { Icon, size = 24, title, text, badge } = props
  const { colors } = useTheme()
  return (
    <Flex gap="spacingX6" alignItems={size > 24 ? 'center' : 'flex-start'} marginTop="spacingX6">
      <Box alignItems="center" justifyContent="center" style={{ width: px(size), height: px(size) }}>
        <Icon size={px(Math.min(size, 32))} strokeWidth={1.5} color={colors.colorTextMain} />
      </Box>
      <Box flex={1}>
        <Flex gap="spacingX3">
          <Text variant="fontT3_M" color="colorTextMain">
            {title}
          </Text>
          {badge}
        </Flex>
        <Text variant="fontT2" color="colorTextNormal">
          {text}
        </Text>
      </Box>
    </Flex>
  )
}

export const FactRow = ({ label, children }: { label: string; children: ReactNode }) => (
  <LabelRow label={label} value={children} variant="fontT2" gap="spacingX6" paddingVertical="spacingX3" />
)

/** A tick or a cross. */
export function Outcome({ isGood, size = 64 }: { isGood: boolean; size?: number }) {
  const { colors } = useTheme()
  return isGood ? <Emblem Icon={Check} size={size} /> : <Emblem Icon={Cross} size={size} color={colors.colorError} />
}

/** Replaces the content of a check that was passed. */
export const Passed = (texts: { title: string; text: string }) => <Verdict picture={<Outcome isGood />} {...texts} />
