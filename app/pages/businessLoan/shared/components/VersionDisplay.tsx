/*
 * Loads the version, the version code and an optional label, and shows them as one line of text.
 * Until the parts are there it renders nothing.
 */
import RNBridge from 'app/bridge'
import { useLoad } from 'app/request'
import { type ColorToken, Text, useTheme } from 'design-kit'
import type { StyleProp, TextStyle } from 'react-native'
import { getCodePushLabel } from '../versionInfo'

interface Props {
  style?: StyleProp<TextStyle>
  color?: ColorToken
  fontSize?: number
  /** Ignored. */
  inline?: boolean
  separator?: string
}

/**
 * Without a label there is just one part, so `join` adds no separator. The calls run one after
 * another, and a failure in one of them rejects the whole load.
 */
async function readParts() {
  const version = `Version: ${await RNBridge.getVersion()} - ${await RNBridge.getVersionCode()}`
  const label = await getCodePushLabel()
  return label ? [version, ` ${label}`] : [version]
}

/** The faint text at the foot of a page with the version of the build. */
export function VersionDisplay({ style, color = 'colorTextSecondary', fontSize = 11, separator = ' | ' }: Props) {
  const { colors } = useTheme()
  const { data: parts } = useLoad(readParts)
  if (!parts) return null
  return (
    <Text style={[{ color: colors[color], fontSize, textAlign: 'center', paddingVertical: 8, opacity: 0.7 }, style]}>
      {parts.join(separator)}
    </Text>
  )
}

export default VersionDisplay
