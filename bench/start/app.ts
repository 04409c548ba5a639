import '~/shell';
