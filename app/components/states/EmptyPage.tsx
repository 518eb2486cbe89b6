import { Box, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { EmptyPicture } from './EmptyNote'

type EmptyPageProps = {
  title?: string
  remark?: string
  /** Replaces the picture above the texts. */
  headerImage?: ReactNode
  /** Shown below the texts, for example a button. */
  children?: ReactNode
  /** So spelled by its callers. */
  containerStype?: StyleProp<ViewStyle>
}

/** Shown in place of an empty list or page. */
export function EmptyPage({ title, remark, headerImage, children, containerStype }: EmptyPageProps) {
  return (
    <Box flex={1} alignItems="center" style={[{ paddingTop: '50%' }, containerStype]}>
      {headerImage ?? <EmptyPicture />}
      <Text variant="fontT3" color="colorTextMain" textAlign="center" style={{ marginTop: px(12) }}>
        {title || 'No Data'}
      </Text>
      <Text
        variant="fontT2"
        color="colorTextAssist"
        textAlign="center"
        style={{ marginTop: px(2), width: px(281), maxWidth: '100%' }}
      >
        {remark || ' '}
      </Text>
      {children}
    </Box>
  )
}
