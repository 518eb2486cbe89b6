import { Box, PageContainer } from 'design-kit'

/** Shows while it is not yet known which landing comes. */
export const BlankPage = () => (
  <PageContainer
    statusBar={{ barStyle: 'dark-content', backgroundColor: 'transparent' }}
    contentStyle={{ backgroundColor: '#FFFFFF' }}
  >
    <Box flex={1} />
  </PageContainer>
)
