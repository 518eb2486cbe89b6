/*
 * Renders the covers of an insurance product in one card, whose title row opens a web page for
 * that product. A single internal component does the drawing, and the exported ones choose its
 * variant: the plain list, the list with icons, or the list with package chips on top and lines
 * between covers. No variant keeps state. A press on a package chip goes to the parent, which must
 * pass back the new index along with the covers that belong to it.
 */
import { pageToWebView } from 'app/bridge/links'
import { CachedImageView } from 'app/components'
import { FormCard } from 'app/components/savings'
import { isFastClick } from 'app/utils'
import { Box, Flex, px, Separator, Text, useTheme } from 'design-kit'
import Car from 'lucide-react-native/icons/car'
import { Fragment, type ReactNode } from 'react'
import { Pressable } from 'react-native'
import type { Cover, Package } from '../types'
import { Chips } from './Chips'
import { Link } from './parts'

interface CoverListProps {
  insuranceTermList?: Cover[]
  insuranceCode?: string
  /** A green dot before each cover, under a larger title. */
  isShowPoint?: boolean
  coverTitle?: string
}

/**
 * These switches are set only by the wrappers below; the exported props leave them out, so a
 * screen picks a variant by picking a component.
 */
interface CardProps extends CoverListProps {
  top?: ReactNode
  isRuled?: boolean
  hasIcons?: boolean
}

/**
 * A truthy `isFastClick()` skips the navigation. Cover titles serve as keys and so must differ
 * within a list. Lines stand only between covers, so three covers get two.
 */
function CoversCard(props: CardProps) {
  // Without a list the card still shows its title and link, just with no rows below.
  const { insuranceTermList = [], insuranceCode = '', isShowPoint, coverTitle, top, isRuled, hasIcons } = props
  const { colors } = useTheme()
  return (
    <FormCard style={{ gap: px(isRuled ? 12 : 15) }}>
      {top}
      <Pressable
        accessibilityRole="link"
        hitSlop={12}
        onPress={() => isFastClick() || pageToWebView(`/tillora/faqs?id=${insuranceCode}`)}
      >
        <Flex>
          <Text flex={1} variant={isShowPoint || hasIcons ? 'fontT4_M' : 'fontT3_M'} color="colorTextMain">
            {coverTitle || 'Covers'}
          </Text>
          <Link text="Details" />
        </Flex>
      </Pressable>
      {insuranceTermList.map((cover, index) => (
        <Fragment key={cover.coversTitle ?? index}>
          {isRuled && index > 0 && <Separator />}
          <Box gap={isRuled ? 'spacingX4' : 'spacingX2'}>
            <Flex gap="spacingX4">
              {isShowPoint && <Box {...DOT} backgroundColor="colorSuccess" borderRadius="borderRadiusX2" />}
              {hasIcons && !!cover.headerImageUrl && (
                <CachedImageView source={{ uri: cover.headerImageUrl }} style={ICON} />
              )}
              {hasIcons && !cover.headerImageUrl && <Car size={px(24)} color={colors.colorPrimary} strokeWidth={1.5} />}
              <Text flex={1} variant="fontT3" color="colorTextMain" numberOfLines={hasIcons ? 2 : 1}>
                {cover.coversTitle}
              </Text>
              <Text variant="fontT2" color="colorTextNormal" textAlign="right" maxWidth="55%">
                {cover.coversLimitDesc}
                {!!cover.coversLimitDurationDesc && `(${cover.coversLimitDurationDesc})`}
              </Text>
            </Flex>
            {!!cover.coversDesc && (
              <Text variant="fontT2" color="colorTextAssist" marginLeft={isShowPoint ? 'spacingX8' : undefined}>
                {cover.coversDesc}
              </Text>
            )}
          </Box>
        </Fragment>
      ))}
    </FormCard>
  )
}

const DOT = { width: px(8), height: px(8) }
/**
 * The same size as the fallback car icon, so titles line up whether or not a cover has its own
 * picture.
 */
const ICON = { width: px(24), height: px(24) }

export const CoverListView = (props: CoverListProps) => <CoversCard {...props} />

export const MotorCoversCard = (props: Pick<CoverListProps, 'insuranceCode' | 'insuranceTermList'>) => (
  <CoversCard {...props} hasIcons />
)

/**
 * Leaves out `coverTitle`, so the package card falls back to the title "Covers".
 */
interface PackageProps extends Omit<CoverListProps, 'coverTitle'> {
  packageList?: Package[]
  /** Controlled by the screen, so that the selected chip and its covers always change together. */
  packageIndex?: number
  setCoversIndex: (index: number) => void
}

export function PackageCoverListView({ packageList = [], packageIndex = 0, setCoversIndex, ...card }: PackageProps) {
  // Only the name is passed on. With no description among the options, `Chips` stays in its plain
  // form and does not draw cards.
  const options = packageList.map(({ packageName }) => ({ name: packageName }))
  // With no packages this is `false`, which React draws as nothing, so the card begins with its
  // title row. When no index is given, the default of 0 marks the first package.
  const chips = options.length > 0 && <Chips options={options} selectedIndex={packageIndex} onSelect={setCoversIndex} />
  return <CoversCard {...card} top={chips} isRuled />
}
