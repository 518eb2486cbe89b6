import { Page } from 'app/components'
import { usePageContainer } from 'app/utils'
import { px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView, type StatusBarStyle, type StyleProp, type ViewStyle } from 'react-native'
import { CustomerService } from '../../shared/components'

export interface PageConfig {
  /** These two have no effect on the bar. */
  title?: string
  navigationBarBackgroundColor?: string
  /** On a light page. */
  statusBarStyle?: StatusBarStyle
  statusBarBackgroundColor?: string
  showsVerticalScrollIndicator?: boolean
  /** In design units; 0 counts as missing. */
  contentPadding?: { horizontal?: number; top?: number; bottom?: number }
}

interface Props extends PageConfig {
  barTitle?: string
  onBack?: () => void
  /** Called when the customer-service button is pressed, before its own action. */
  onCustomerService?: () => void
  containerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Fixed below the content. */
  foot?: ReactNode
  footStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The frame of a result page. Needs a `CommonConfigProvider` around it. */
export function CommonPageContainer(props: Props) {
  const { statusBarStyle = 'dark-content', showsVerticalScrollIndicator = false, contentPadding, foot } = props
  const { colors, theme } = useTheme()
  const { fixedButtonBottom = 0 } = usePageContainer()
  const padding = {
    paddingHorizontal: px(contentPadding?.horizontal || 16),
    paddingTop: px(contentPadding?.top || 0),
    paddingBottom: px(contentPadding?.bottom || 20) + (foot ? 0 : fixedButtonBottom),
  }
  return (
    <Page
      style={props.containerStyle}
      statusBar={{
        barStyle: theme === 'dark' ? 'light-content' : statusBarStyle,
        backgroundColor: props.statusBarBackgroundColor ?? colors.colorBackgroundWhite,
        translucent: false,
      }}
      title={props.barTitle}
      onBack={props.onBack}
      navRight={<CustomerService onPress={props.onCustomerService} />}
      foot={foot}
      footStyle={props.footStyle}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={showsVerticalScrollIndicator}
        contentContainerStyle={[padding, props.contentContainerStyle]}
      >
        {props.children}
      </ScrollView>
    </Page>
  )
}
