/*
 * Draws the page for an application that was not approved, with advice that the back-end can
 * configure. loadContent fetches the configuration and turns it into plain texts and pictures, and
 * useLoad hands the result to the page. Until there is data, the page shows DEFAULT_CONTENT, so it
 * is never without a message while loading. The back action and the button leave in the same way.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { CachedImageView } from 'app/components'
import { useLoad } from 'app/request'
import { fromJson, ok_arr, ok_str } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { queryApplicationResultDetail } from '../api/merchantService'
import { LoanButton, useLoanAccent } from '../components/LoanButton'
import { ProvideBy } from '../components/ProvideBy'
import { PlainPage } from './components/PlainPage'
import { ResultAd } from './components/ResultAd'
import { creditPicture } from './pictures'

/**
 * Its shape is also the return type of loadContent, so a field added here has to be filled there
 * as well.
 */
const DEFAULT_CONTENT = {
  image: creditPicture('icon_failed').uri,
  title: 'Sorry, the credit approval has not been approved',
  subtitle: 'Completing the following tasks can increase the credit approval rate',
  description: [
    { image: creditPicture('activity').uri, text: 'Enhance your personal and merchant transaction activity' },
    { image: creditPicture('coin').uri, text: 'Increase Kovalo balance and Financial assets' },
    { image: creditPicture('installment').uri, text: 'If there is a credit account, maintain timely repayment' },
  ],
}

/** Fields that the configuration lacks stay empty. If it cannot be parsed, resolves with the default content. */
async function loadContent(): Promise<typeof DEFAULT_CONTENT> {
  const { data } = await queryApplicationResultDetail({
    system: 'VELTO',
    group: 'NG_KOVALO_BUSINESS_LOAN_RESULT_CONFIG',
  })
  // A missing configuration is read as an empty object. That parses, so it gives empty fields and
  // no advice; only text that fromJson cannot read brings back the default content.
  const record = fromJson(data?.keyValueJson || '{}')
  if (!record) return DEFAULT_CONTENT
  return {
    image: ok_str(record, 'image'),
    title: ok_str(record, 'title'),
    subtitle: ok_str(record, 'subtitle'),
    description: ok_arr(record, 'description').map(entry => ({
      image: ok_str(entry, 'image'),
      text: ok_str(entry, 'text'),
    })),
  }
}

/** Shows that an application was not approved, and what helps the next one. */
export default function ApplicationResult({ navigation }: { navigation: Navigation }) {
  const color = useLoanAccent()
  const content = useLoad(loadContent)
  // The defaults replace the content as a whole, not field by field: a configuration with a title
  // but no subtitle shows an empty subtitle, not the default one.
  const { image, title, subtitle, description } = content.data ?? DEFAULT_CONTENT
  const leave = () => RNBridge.pop(navigation)
  // The host's loader follows the request, while the default content is already drawn beneath it.
  useHostLoader(content.isLoading)

  // The grey box is drawn only if there is advice, so an empty list leaves no empty frame. Each
  // entry's text is also its React key, so two entries with the same text would clash. The
  // advertisement sits in a box without pointer events, which keeps presses from reaching it.
  return (
    <PlainPage title="Application Result" onBack={leave}>
      <Box alignItems="center" gap="spacingX4" marginVertical="spacingX10">
        <CachedImageView source={{ uri: image }} style={{ width: px(48), height: px(48) }} />
        <Text accessibilityRole="header" variant="fontT5" fontWeight="700" color="colorTextMain" textAlign="center">
          {title}
        </Text>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {subtitle}
        </Text>
      </Box>
      {description.length > 0 && (
        <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" padding="spacingX8" gap="spacingX6">
          {description.map(entry => (
            <Flex key={entry.text} gap="spacingX4">
              <CachedImageView source={{ uri: entry.image }} style={{ width: px(20), height: px(20) }} />
              <Text variant="fontT2" color="colorTextMain" flex={1}>
                {entry.text}
              </Text>
            </Flex>
          ))}
        </Box>
      )}
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX8">
        Please Reapply After:{' '}
        <Text fontWeight="700" style={{ color }}>
          February 29, 2024
        </Text>
      </Text>
      {/* Here a press on the advertisement opens nothing. */}
      <Box style={{ pointerEvents: 'none' }}>
        <ResultAd />
      </Box>
      <LoanButton title="I Got It" marginVertical="spacingX10" onPress={leave} />
      <Box flex={1} justifyContent="flex-end">
        <ProvideBy />
      </Box>
    </PlainPage>
  )
}
