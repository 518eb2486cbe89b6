import { pageToOrderCS } from 'app/bridge/links'
import { isFastClick } from 'app/utils'
import { IconFont, px, useTheme } from 'design-kit'
import { Pressable } from 'react-native'

const handleCustomerService = () => {
  if (!isFastClick()) pageToOrderCS('kovaPrize')
}

/** For a page's bar. Reacts to the touch itself; a screen reader only sends the press. */
export function CustomerServiceIcon() {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Customer service"
      hitSlop={10}
      onPressIn={handleCustomerService}
      onPress={handleCustomerService}
    >
      <IconFont name="CustomerService" size={px(24)} color={colors.colorTextMain} />
    </Pressable>
  )
}
