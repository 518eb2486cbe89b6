/*
 * Draws the head of a result page, from the picture down to a card whose last row copies the
 * application's id. Each text is looked up in the header record or the properties first and in
 * `config` second, while the amount and the sizes come from `config` alone. The picture has a
 * further step: if it fails to load, it is swapped for the one in `config`.
 */
import { copyToClipboard } from 'app/bridge/clipboard'
import { AdaptStyleSheet, mediumFont, numberFont } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Image, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { type RouteDetailHeader, trimDisplayValue } from '../model'

interface Application {
  applyId?: string
  bankName?: string
  bankAccount?: string
}

/** Used for values that are missing in the header record and in the properties. */
export interface HeaderConfig extends Application {
  icon?: string
  title?: string
  subTitle?: string
  /** Written out for display. */
  amount?: string
  iconSize?: number
  titleFontSize?: number
  centerAlign?: boolean
}

export const trimIconUrl = trimDisplayValue

/**
 * Carries over three fields only. `headerPic` is left behind, so a header that has no other
 * picture gives a config without an icon.
 */
export const convertToHeaderConfig = (header?: RouteDetailHeader): HeaderConfig | undefined =>
  header && { icon: header.icon, title: header.title, subTitle: header.subTitle }

/**
 * `display` is the first of the header's `icon`, its `headerPic` and the config's `icon` that has
 * a value. With 'a' in the header and 'b' in the config, the result is 'a' with 'b' as fallback.
 * With 'b' alone, there is no fallback, since loading the same picture again would gain nothing.
 */
export function resolveHeaderIconUris(header?: RouteDetailHeader, config?: HeaderConfig) {
  const fallback = trimIconUrl(config?.icon)
  const display = trimIconUrl(header?.icon) ?? trimIconUrl(header?.headerPic) ?? fallback
  return { display, onErrorFallback: fallback === display ? undefined : fallback }
}

/**
 * `hasFailed` is never reset, so the parent uses the address as key and a new address starts
 * afresh. If the fallback fails too, the state is already true and nothing loops.
 */
function Picture({ uri, fallback, size }: { uri: string; fallback?: string; size: number }) {
  const [hasFailed, setHasFailed] = useState(false)
  return (
    <Image
      source={{ uri: (hasFailed && fallback) || uri }}
      resizeMode="contain"
      onError={() => setHasFailed(true)}
      style={[styles.picture, { width: px(size), height: px(size) }]}
    />
  )
}

/**
 * Without a value the whole row disappears, its label and children included.
 */
function CardRow({ label, value, children }: { label: string; value?: string; children?: ReactNode }) {
  if (!value) return null
  return (
    <Flex gap="spacingX2">
      <Text color="colorTextNormal" style={styles.label}>
        {label}
      </Text>
      <Text color="colorTextMain" numberOfLines={1} style={styles.value}>
        {value}
      </Text>
      {children}
    </Flex>
  )
}

interface Props extends Application {
  headerSection?: RouteDetailHeader
  config?: HeaderConfig
  containerStyle?: StyleProp<ViewStyle>
}

/** The top of a result page: picture, texts and amount, and a card about the application. */
export function CommonHeaderSection({ headerSection, config = {}, containerStyle, ...application }: Props) {
  const { colors } = useTheme()
  const { amount, iconSize = 80, titleFontSize = 18, centerAlign } = config
  const { display, onErrorFallback } = resolveHeaderIconUris(headerSection, config)
  const title = headerSection?.title || config.title
  const subTitle = headerSection?.subTitle || config.subTitle
  // A property wins over the config's field of the same name, and either one is trimmed before it
  // is chosen.
  const told = (name: keyof Application) => trimDisplayValue(application[name]) ?? trimDisplayValue(config[name])
  const applyId = told('applyId')
  // The amount and the bank details do not count here: on their own they render nothing. The bank
  // rows also need the id further down, because they sit in the card that depends on it.
  if (!display && !title && !subTitle && !applyId) return null

  // Only an explicit false aligns to the left; a missing `centerAlign` centers.
  const textAlign = centerAlign === false ? 'left' : 'center'
  return (
    <Box alignItems={centerAlign === false ? 'flex-start' : 'center'} gap="spacingX4" style={containerStyle}>
      {!!display && <Picture key={display} uri={display} fallback={onErrorFallback} size={iconSize} />}
      {!!title && (
        <Text role="heading" style={[mediumFont(px(titleFontSize), colors.colorTextMain, textAlign), styles.title]}>
          {title}
        </Text>
      )}
      {!!subTitle && (
        <Text color="colorTextNormal" textAlign={textAlign} style={styles.subTitle}>
          {subTitle}
        </Text>
      )}
      {!!amount && (
        <Text color="colorTextMain" textAlign={textAlign} style={styles.amount}>
          {amount}
        </Text>
      )}
      {!!applyId && (
        <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" gap="spacingX6" style={styles.card}>
          <CardRow label="Bank Name" value={told('bankName')} />
          <CardRow label="Bank Number" value={told('bankAccount')} />
          <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => copyToClipboard(applyId)}>
            <CardRow label="Apply ID" value={applyId}>
              <IconFont name="Copy" size={px(14)} color={colors.colorTextNormal} />
            </CardRow>
          </TouchableOpacity>
        </Box>
      )}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  picture: { marginTop: 8, marginBottom: 4 },
  title: { lineHeight: 24 },
  subTitle: { fontSize: 14, lineHeight: 20 },
  amount: { ...numberFont(36), lineHeight: 42 },
  card: { alignSelf: 'stretch', marginTop: 8, padding: 12 },
  label: { flexShrink: 0, fontSize: 14, lineHeight: 18 },
  value: { flex: 1, fontSize: 14, lineHeight: 18, textAlign: 'right' },
})
