/*
 * Lays out the page of a merchant whose credit is in good standing, from announcements and
 * greeting down to a link at the bottom. `HealthyPage` data goes to the limit card and its buttons
 * first, then to lists of promotions, guarantors and guide items. A list without entries takes its
 * heading with it. The links of the lists go through `pressFor`, whose result decides whether a
 * row acts as a button. Nothing here holds state or loads data, so a change shows only when the
 * parent passes new props.
 */
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'
import { Arrow } from '../../../loan/components/parts'
import { CHANNEL_ENUM } from '../../shared/channels'
import { Announcements } from '../../shared/components'
import { pressFor } from '../links'
import { type GuaranteeRecords, type HealthyPage, splitWelcomeHeaderTitle, splitWordsWithTrailingSpace } from '../model'
import { listOf } from '../readers'
import { CardRow, Chip, CreditUseLimitPromotionCard, SectionTitle, ServerIcon, Touch } from './cards'
import { LimitActions, LimitCard, Ticker } from './limit'

/**
 * Handed to `pressFor` for guarantor rows only, so that their links carry this channel. It stays
 * outside the component because it never changes.
 */
const GUARANTOR_BOOST = { channelEnum: CHANNEL_ENUM.GUARANTOR_INCREASE_AMOUNT }

/**
 * The guarantee records arrive apart from `data` and may be missing, in which case the page
 * renders without their section.
 */
interface Props {
  data: HealthyPage
  navigation: Navigation
  borrowerGuaranteeRecords?: GuaranteeRecords
}

function Header({ data: { headerTitle = '', headerSubtitle } }: Pick<Props, 'data'>) {
  // If the title cannot be split, the empty object lets both defaults apply: the whole title
  // becomes the prefix and nothing is highlighted. After a split, the prefix has the main text
  // colour and the highlight the primary one.
  const { prefix = headerTitle, highlight = '' } = splitWelcomeHeaderTitle(headerTitle) ?? {}
  // One of the two texts is enough to keep the header and its margins.
  if (!headerTitle && !headerSubtitle) return null
  return (
    <Box gap="spacingX2" marginTop="spacingX2" marginBottom="spacingX8">
      <Text variant="fontT5" fontWeight="600" color="colorTextMain">
        {prefix}
        <Text variant="fontT5" fontWeight="600" color="colorPrimary">
          {splitWordsWithTrailingSpace(highlight)}
        </Text>
      </Text>
      {!!headerSubtitle && (
        <Text variant="fontT2" color="colorTextNormal">
          {headerSubtitle}
        </Text>
      )}
    </Box>
  )
}

function Guide({ data, navigation }: Props) {
  // The title and its banner icon belong to the items, so they go as well when there are none.
  if (!data.guideItems.length) return null
  // An item's title and description together form its React key, so that pair has to differ
  // between items. The arrow depends on `jumpUrl`, while the row reacts to touch only if
  // `pressFor` returns a handler. An item without an icon loses the tinted box too, and its text
  // moves to the left edge.
  return (
    <>
      <Flex alignItems="flex-end" gap="spacingX3">
        <Box flexShrink={1}>
          <SectionTitle title={data.guideTitle} />
        </Box>
        <ServerIcon uri={data.guideTitleBannerUrl} size={20} />
      </Flex>
      <Card marginTop="spacingX6" gap="spacingX8">
        {data.guideItems.map(({ title, description, iconUrl, jumpUrl, vip }) => (
          <Touch key={`${title} ${description}`} onPress={pressFor(jumpUrl, navigation)} style={styles.guideRow}>
            {!!iconUrl && (
              <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX4" padding="spacingX4">
                <ServerIcon uri={iconUrl} size={24} />
              </Box>
            )}
            <Box flex={1} gap="spacingX1">
              <Flex gap="spacingX3">
                <Text variant="fontT3_M" color="colorTextMain" style={styles.shrinks}>
                  {title}
                </Text>
                {vip && <Chip text="VIP" />}
              </Flex>
              {!!description && (
                <Text variant="fontT2" color="colorTextAssist">
                  {description}
                </Text>
              )}
            </Box>
            {!!jumpUrl && <Arrow />}
          </Touch>
        ))}
      </Card>
    </>
  )
}

/** A credit without overdue loans: the limit, the buttons, and ways to raise it. */
export function CreditUseHealthyBody({ data, navigation, borrowerGuaranteeRecords }: Props) {
  const isDarkMode = useTheme().theme === 'dark'
  // `listOf` stands between the optional records and the code below, which reads `length` and maps
  // without a further check.
  const guarantees = listOf(borrowerGuaranteeRecords?.list)
  const { cardInfoListModules: modules, bottomLink } = data
  // The announcements stay outside the padded box, so the side padding does not narrow them. A
  // guarantor row uses the name as its key when the record has no id.
  return (
    <>
      <Announcements page="CREDIT_USE_HEALTHY" />
      <Box paddingHorizontal="spacingX8">
        <Header data={data} />
        <LimitCard data={data}>
          <Ticker data={data} />
        </LimitCard>
        <LimitActions data={data} navigation={navigation} />

        {modules.length > 0 && <SectionTitle title={data.cardInfoTitle} />}
        {modules.map(module => (
          <CreditUseLimitPromotionCard
            key={`${module.title} ${module.actionUrl}`}
            module={module}
            isDarkMode={isDarkMode}
            onGoPress={pressFor(module.actionUrl, navigation)}
          />
        ))}

        {guarantees.length > 0 && <SectionTitle title="My Guarantors" />}
        {guarantees.map(({ recordId, guarantorName, statusDesc, guaranteeLimit, jumpUrl }) => (
          <CardRow
            key={recordId ?? guarantorName}
            title={guarantorName}
            note={statusDesc}
            value={guaranteeLimit}
            onPress={pressFor(jumpUrl, navigation, GUARANTOR_BOOST)}
          />
        ))}

        <Guide data={data} navigation={navigation} />
        {!!bottomLink?.title && <CardRow title={bottomLink.title} onPress={pressFor(bottomLink.jumpUrl, navigation)} />}
      </Box>
    </>
  )
}

/**
 * `shrinks` lets a long guide title wrap. React Native does not shrink a text in a row by default,
 * so the title would push the VIP chip out of the card.
 */
const styles = StyleSheet.create({
  guideRow: { flexDirection: 'row', alignItems: 'center', gap: px(12) },
  shrinks: { flexShrink: 1 },
})
