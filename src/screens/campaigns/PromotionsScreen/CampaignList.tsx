import {FlashList, type FlashListRef} from '@shopify/flash-list';
import type {ReactElement, Ref} from 'react';
import {StyleSheet, View} from 'react-native';

import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import type {CampaignElement} from './campaignElements';
import {type LineActions, PromotionProductLine} from './PromotionProductLine';
import {SectionButton} from './SectionButton';
import {VMPromotionName} from './VMPromotionName';

interface CampaignListProps {
  ref: Ref<FlashListRef<CampaignElement>>;
  elements: readonly CampaignElement[];
  header: ReactElement;
  /** Shown below the header while there are no elements. */
  placeholder: ReactElement;
  isOnDark: boolean;
  lineActions: LineActions;
}

/** A card is only recycled for one of the same kind. */
const typeOf = (element: CampaignElement) =>
  element.kind === 'productLine'
    ? `${element.kind} ${element.line.length} ${element.line[0].display_type}`
    : element.kind;

/** The sections of a campaign. */
export function CampaignList({ref, elements, header, placeholder, isOnDark, lineActions}: CampaignListProps) {
  const renderElement = (element: CampaignElement) => {
    switch (element.kind) {
      case 'categoryTitle':
        return <VMPromotionName name={element.name} level={element.level} isOnDark={isOnDark} />;
      case 'productLine':
        return <PromotionProductLine line={element.line} {...lineActions} />;
      case 'sectionButton':
        return <SectionButton {...element} />;
      default:
        return <View style={styles.end} />;
    }
  };

  return (
    <FlashList
      ref={ref}
      testID="Campaign/List"
      data={elements}
      keyExtractor={(_, index) => String(index)}
      getItemType={typeOf}
      renderItem={({item}) => renderElement(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={placeholder}
      contentContainerStyle={styles.content}
      // Another category starts at its top.
      maintainVisibleContentPosition={{disabled: true}}
    />
  );
}

const styles = StyleSheet.create({
  end: {height: EXTRA_LARGE_SIZE},
  // The rounded corners of the bar cover the end of the list.
  content: {paddingBottom: MEDIUM_SIZE},
});
