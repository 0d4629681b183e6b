import {VMFilterButton} from '@/components/VMFilterButton/VMFilterButton';
import {Example} from '@/gallery/Example';

const ignore = () => undefined;
const byDiscount = {sort_attribute: 'best_deal', sort_direction: 'desc'};

export function VMFilterButtonSection() {
  return (
    <>
      <Example title="Over a grid">
        <VMFilterButton
          listView
          activeFilters={1}
          currentSorting={byDiscount}
          onSort={ignore}
          onFilter={ignore}
          switchView={ignore}
        />
      </Example>
      <Example title="Without a choice of layout">
        <VMFilterButton activeFilters={12} withLayoutButton={false} onSort={ignore} onFilter={ignore} />
      </Example>
    </>
  );
}
