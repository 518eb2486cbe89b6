import { NavigatorBar, type NavigatorBarProps } from 'app/components'
import { useNavigationBar } from 'app/utils'
import { LinearGradient, PageLoading } from 'design-kit'
import type { ReactNode } from 'react'
import { StatusBar, View } from 'react-native'
import { light } from '../look'

interface BillPageProps extends NavigatorBarProps {
  color?: string
  /** From half of its height, the page has this colour. */
  fadesTo?: string
  loading?: boolean
  children?: ReactNode
}

/** A page that looks the same in the dark theme, including status bar, navigator bar and loader. */
export function BillPage({ color = light.colorBackgroundGray, fadesTo, loading, children, ...bar }: BillPageProps) {
  const { navigationBarHeight } = useNavigationBar()
  const style = { flex: 1, paddingBottom: navigationBarHeight }
  const content = (
    <>
      <StatusBar animated barStyle={bar.theme === 'light' ? 'light-content' : 'dark-content'} />
      <NavigatorBar {...bar} />
      {children}
      <PageLoading loading={loading} statusBarTranslucent />
    </>
  )
  return fadesTo ? (
    <LinearGradient colors={[color, fadesTo]} locations={[0, 0.5]} style={style}>
      {content}
    </LinearGradient>
  ) : (
    <View style={[style, { backgroundColor: color }]}>{content}</View>
  )
}
