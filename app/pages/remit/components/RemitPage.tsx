import { isFastClick, usePageContainer } from 'app/utils'
import { Button, type ButtonProps, PageContainer, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'

interface RemitPageProps {
  title: string
  onBack: () => void
  navRight?: ReactNode
  /**
   * The button that leads on; it stays above the keyboard. The next page has its own in the same place, which a second
   * tap does not press.
   */
  button?: Pick<ButtonProps, 'title' | 'disabled' | 'loading'> & { onPress: () => void }
  /** False for a page that is one list, which scrolls by itself and has no cards. */
  useScroll?: boolean
  children: ReactNode
}

/** The frame of every page of a transfer: white cards on a grey ground, and the way on at the foot. */
export function RemitPage({ title, onBack, navRight, button, useScroll = true, children }: RemitPageProps) {
  const { colors, barStyle } = useTheme()
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  return (
    <PageContainer
      avoidsKeyboard
      useScroll={useScroll}
      scrollProps={{ contentContainerStyle: { paddingVertical: px(16) } }}
      statusBar={{
        barStyle,
        backgroundColor: colors.colorBackgroundWhite,
      }}
      navigatorBar={{ title, onBack, navRight, style: getNavigatorBarStyle() }}
      navigatorBottom={
        button && {
          style: footStyle,
          render: () => <Button block {...button} onPress={() => isFastClick() || button.onPress()} />,
        }
      }
      style={useScroll && { backgroundColor: colors.colorBackgroundGray }}
    >
      {children}
    </PageContainer>
  )
}
