import RNBridge, { type Navigation } from 'app/bridge'
import { usePageContainer } from 'app/utils'
import { Box, PageContainer, QBCapsuleTabs, useTheme } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { sections } from './sections'
import { Buttons } from './sections/Buttons'

interface KitShowcaseProps {
  navigation: Navigation
  /** The section to begin with. */
  route: { params?: { section?: string } }
}

/** Every kit component and shared widget in its states: where to choose one, and to see what a change to it does. */
export default function KitShowcase({ navigation, route }: KitShowcaseProps) {
  const { barStyle } = useTheme()
  const { getNavigatorBarStyle } = usePageContainer()
  const [name, setName] = useState(route.params?.section ?? 'Buttons')
  const Section = sections[name] ?? Buttons

  return (
    <PageContainer
      statusBar={{ barStyle }}
      navigatorBar={{ title: 'Design kit', onBack: () => RNBridge.pop(navigation), style: getNavigatorBarStyle() }}
    >
      <Box paddingHorizontal="spacingX8" paddingBottom="spacingX4">
        <QBCapsuleTabs
          scrollEnabled
          items={Object.keys(sections).map(id => ({ id, title: id }))}
          activeKey={name}
          onChange={setName}
        />
      </Box>
      <ScrollView key={name} keyboardShouldPersistTaps="handled">
        <Section />
      </ScrollView>
    </PageContainer>
  )
}
