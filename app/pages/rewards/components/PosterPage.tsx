import type { Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components'
import { useNavigationBar } from 'app/utils'
import { PageContainer } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

interface PosterPageProps {
  navigation: Navigation
  title?: string
  headerRight?: ReactNode
  /** Of the page. */
  color: string
  /** The bar's colour, if it differs. */
  barColor?: string
  loading?: boolean
  /** Fixed below the scrolling content. */
  foot?: ReactNode
  children: ReactNode
}

/** A page that starts with a picture. The bar is on top of it, and transparent until the page scrolls. */
export function PosterPage(props: PosterPageProps) {
  const { navigation, title, headerRight, color, barColor = color, loading, foot, children } = props
  const { navigationBarHeight } = useNavigationBar()
  const [isScrolled, setIsScrolled] = useState(false)
  return (
    <PageContainer
      loading={loading}
      statusBar={{ barStyle: 'light-content', translucent: true }}
      style={{ backgroundColor: color, paddingBottom: navigationBarHeight }}
    >
      <NavigatorBar
        title={title}
        navigation={navigation}
        theme="light"
        headerRight={headerRight}
        style={[styles.bar, isScrolled && { backgroundColor: barColor }]}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 8)}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {foot}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  content: { flexGrow: 1 },
})
