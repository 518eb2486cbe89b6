import type { Navigation } from 'app/bridge'
import { isIOS, useNavigationBar } from 'app/utils'
import { LinearGradient, PageLoading, px } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { StackedPictures } from '../images/StackedPictures'
import { NavigatorBar } from './NavigatorBar'

export interface StackedPicturesPageProps {
  navigation: Navigation
  title: string
  /** Addresses, from the top down. */
  list?: readonly string[]
  /** Of the page. */
  color: string
  /** The page's colour turns into this one by half of its height. */
  fadesTo?: string
  /** Of title, arrow and status bar: "light" for dark pages. */
  ink?: 'light' | 'dark'
  /** Of the rounded card that holds the pictures; it has no colour of its own. */
  cardStyle?: StyleProp<ViewStyle>
  bounces?: boolean
  loading?: boolean
  /** In the card, under the pictures: a failure view. */
  children?: ReactNode
}

/** A document that comes as pictures: each as wide as the card, and as high as its own proportions make it. */
export function StackedPicturesPage(props: StackedPicturesPageProps) {
  const {
    navigation,
    title,
    list,
    color,
    fadesTo = color,
    ink = 'light',
    cardStyle,
    bounces,
    loading,
    children,
  } = props
  const { navigationBarHeight } = useNavigationBar()

  return (
    <LinearGradient
      colors={[color, fadesTo]}
      locations={[0, 0.5]}
      style={{ flex: 1, paddingBottom: navigationBarHeight }}
    >
      <StatusBar animated barStyle={ink === 'light' ? 'light-content' : 'dark-content'} />
      <PageLoading loading={loading} statusBarTranslucent />
      <NavigatorBar title={title} navigation={navigation} theme={ink} />
      <View style={[styles.card, cardStyle]}>
        <ScrollView bounces={bounces} showsVerticalScrollIndicator={false} style={isIOS() && styles.seamless}>
          <StackedPictures list={list} />
          {children}
        </ScrollView>
      </View>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  /** As high as its pictures, as far as there is room: its corners are rounded where they end. */
  card: { flexShrink: 1, marginHorizontal: px(16), marginVertical: px(12), borderRadius: px(12), overflow: 'hidden' },
  /** A hairline of the card would show above the first picture. */
  seamless: { marginTop: -0.5 },
})
