/*
 * Shows how the check of an account stands: refused, holder found or still running. Each of the
 * three banners chooses its colours and icon, and `Banner` does the layout.
 */
import { Flex, IconFont, Loading, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

const INVALID_ACCOUNT = 'Invalid account. Please check the recipient account information and try again.'

export function InvalidAccountBanner({ tip = INVALID_ACCOUNT }: { tip?: string }) {
  const { colors } = useTheme()
  return (
    <Banner
      ground="colorErrorBackground"
      ink="colorError"
      icon={<IconFont name="CloseFill" size={px(16)} color={colors.colorError} />}
    >
      {tip}
    </Banner>
  )
}

/**
 * The text is a template literal because `Banner` takes a single string; `Name: {name}` in JSX
 * would be two children.
 */
export function VerifiedNameBanner({ name }: { name: string }) {
  const { colors } = useTheme()
  return (
    <Banner
      ground="colorSuccessBackground"
      ink="colorSuccess"
      icon={<IconFont name="checkCircleFilled" size={px(16)} color={colors.colorSuccess} />}
    >
      {`Name: ${name}`}
    </Banner>
  )
}

export const CheckingBanner = () => (
  <Banner ground="colorBackgroundGray" ink="colorTextNormal" icon={<Loading size={px(16)} borderSize={1.5} />}>
    Checking the account…
  </Banner>
)

interface BannerProps {
  ground: 'colorErrorBackground' | 'colorSuccessBackground' | 'colorBackgroundGray'
  ink: 'colorError' | 'colorSuccess' | 'colorTextNormal'
  icon: ReactNode
  children: string
}

/**
 * The line height equals the icon size of 16, and both start at the top, so the icon stays beside
 * the first line when a text wraps. Screen readers announce a change without interrupting.
 */
const Banner = ({ ground, ink, icon, children }: BannerProps) => (
  <Flex
    accessibilityLiveRegion="polite"
    alignItems="flex-start"
    backgroundColor={ground}
    borderRadius="borderRadiusX4"
    padding="spacingX5"
    marginTop="spacingX6"
    gap="spacingX3"
  >
    {icon}
    <Text variant="fontT2" color={ink} flex={1} style={{ lineHeight: px(16) }}>
      {children}
    </Text>
  </Flex>
)
